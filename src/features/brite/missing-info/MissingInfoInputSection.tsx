/*
 * Draws the e-mail and phone fields on one shared form, so the screen that owns it can submit both
 * together.
 */
import { EmailInput, PhoneInput } from '#/ui/forms/contact-fields';
import type { useMissingInfoInput } from './use-missing-info-input';

export const MissingInfoInputSection = ({ input }: { input: ReturnType<typeof useMissingInfoInput> }) => (
  <>
    <EmailInput form={input} testID="BriteMissingInfoScreen-email" />
    <PhoneInput form={input} countryCode={input.countryCode} testID="BriteMissingInfoScreen-phone" />
  </>
);
