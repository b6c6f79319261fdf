import { EmailField, PhoneField } from '#/ui/forms/contact-fields';
import type { useMissingInfoInput } from './use-missing-info-input';

export const MissingInfoInputSection = ({ input }: { input: ReturnType<typeof useMissingInfoInput> }) => (
  <>
    <EmailField form={input} testID="BriteMissingInfoScreen-email" />
    <PhoneField form={input} countryCode={input.countryCode} testID="BriteMissingInfoScreen-phone" />
  </>
);
