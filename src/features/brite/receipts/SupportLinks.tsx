import { ContactUs } from '#/features/support/entry';
import { AppColors } from '#/ui/theme/colors';

/** Whom to ask about a payment that has not gone through. */
export const SupportLinks = () => (
  <ContactUs color={AppColors.textPrimary} isChatInfoVisible={false} hasCustomTranslation preferFontIcon />
);
