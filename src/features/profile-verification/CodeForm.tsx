import { use, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import {
  useSubmitProfileVerificationCodeMutation,
  type VerificationChannel,
} from '#/api/back-office/verification';
import { rememberLogin } from '#/api/pipeline/login';
import { usePlayerId } from '#/api/player/query-options';
import { useGetUserVerificationStatus } from '#/api/player/use-verification';
import { ACCOUNT_VERIFICATION_STATUS } from '#/constants/auth';
import { getLogger } from '#/core/logger/logger';
import { selectVerificationCodeLength } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { CodeInput } from '#/ui/inputs/CodeInput';
import { scale } from '#/ui/theme/sizes';
import { refusalOf } from './refusal';
import { VerificationContext } from './verification-context';

interface Props {
  method: VerificationChannel;
  sentAt: number;
  isChecking: boolean;
  setIsChecking: (isChecking: boolean) => void;
}

/** Takes a code and has it checked. A new code brings empty boxes. */
export function CodeForm({ method, sentAt, isChecking, setIsChecking }: Props) {
  const { isVerified, finish } = use(VerificationContext);
  const codeLength = useAppSelector(selectVerificationCodeLength);
  const ecrExternalId = usePlayerId();
  const [submit] = useSubmitProfileVerificationCodeMutation();
  const { refetch } = useGetUserVerificationStatus(method);

  const [typed, setTyped] = useState({ code: '', error: '', sentAt });
  const { code, error } = typed.sentAt === sentAt ? typed : { code: '', error: '' };

  const verify = async () => {
    Keyboard.dismiss();
    if (!ecrExternalId) {
      getLogger().warn('Attempted to verify profile while ecrExternalId is undefined, aborting');
      return;
    }
    const isSameLogin = rememberLogin();
    setIsChecking(true);
    const { data: answer } = await submit({ channel: method, code, ecrExternalId });
    const refusal = refusalOf(answer);
    // The code may have been used up although its answer was lost: only the back office knows.
    const { channelVerificationStatus } = (refusal === undefined ? (await refetch()).data : answer) ?? {};
    setIsChecking(false);
    if (channelVerificationStatus === ACCOUNT_VERIFICATION_STATUS.SUCCESS) {
      setTyped({ code: '', error: '', sentAt });
      finish();
    } else if (refusal) {
      setTyped({ code, error: translate(refusal), sentAt });
    } else if (isSameLogin()) {
      Toast.error({ title: translate('snackbar.error') });
    }
  };

  return (
    <View style={styles.form}>
      <CodeInput
        testID="CodeForm-code"
        label={translate('labels.verificationCode')}
        codeLength={codeLength}
        value={code}
        onChange={(digits) => setTyped({ code: digits, error: '', sentAt })}
        resetError={() => setTyped({ code: '', error: '', sentAt })}
        errorDescription={error}
      />
      <Button
        testID="CodeForm-verify-btn"
        color="accent"
        size="lg"
        bold
        title={translate('labels.verify')}
        loading={isChecking}
        disabled={code.length < codeLength || error !== '' || isVerified}
        onPress={verify}
      />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: scale(8) } });
