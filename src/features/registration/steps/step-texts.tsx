import { useEffect } from 'react';
import { ELEMENT_ID, ELEMENTS_CATEGORY } from '#/constants/tracking';
import { trackElement } from '#/core/events/track-element';
import { translate } from '#/core/translation/i18n';
import { getTrackableCustomElementId } from '#/core/utils/trackable-id';
import { dispatchTrackingUiInteractionTrackableElement } from '#/tracking/dispatchers/interactions';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { CheckBox } from '#/ui/inputs/CheckBox';
import { scale } from '#/ui/theme/sizes';
import { changeData, useRegistrationData, useRegistrationForm } from '../form/registration-form';
import { TncDownloadButton } from '../terms/TncDownloadButton';

const paragraph = (fontSize: number) => ({
  p: {
    fontSize: scale(fontSize),
    lineHeight: scale(fontSize * 1.45),
    fontWeight: '600',
    marginBottom: 0,
  } as const,
});
const descriptionStyles = paragraph(15);
const smallPrintStyles = paragraph(11);

interface Props {
  /** HTML. */
  content: string;
}

export const VexaStepDescription = ({ content }: Props) => (
  <RenderHTML html={content} tagsStyles={descriptionStyles} />
);

export const VexaMarketingConsentInfo = ({ content }: Props) => (
  <RenderHTML html={content} tagsStyles={smallPrintStyles} />
);

export const VexaTermsAndConditions = ({ content }: Props) => (
  <>
    <RenderHTML
      html={content}
      tagsStyles={smallPrintStyles}
      onInternalLinkPress={() => trackElement(ELEMENTS_CATEGORY.REGV2, ELEMENT_ID.REGV2_LNK_TNC)}
    />
    <TncDownloadButton />
  </>
);

/** Players are sent offers unless they tick this box. */
export function VexaMarketingConsentCta({ label }: { label?: string }) {
  const form = useRegistrationForm();
  const { emailAndMobileSubscribed } = useRegistrationData();
  const isUnset = emailAndMobileSubscribed === undefined;
  useEffect(() => {
    if (isUnset) changeData(form, { emailAndMobileSubscribed: true });
  }, [form, isUnset]);

  return (
    <CheckBox
      testID="Signup-marketing-consent"
      label={label || translate('registration.marketingSubscriptionCheckbox')}
      checked={emailAndMobileSubscribed === false}
      onChange={(isOptedOut) => {
        changeData(form, { emailAndMobileSubscribed: !isOptedOut });
        dispatchTrackingUiInteractionTrackableElement({
          id: getTrackableCustomElementId(ELEMENTS_CATEGORY.REGV2, ELEMENT_ID.REGV2_CHK_MARKETING_CONSENT),
          value: String(!isOptedOut),
        });
      }}
    />
  );
}
