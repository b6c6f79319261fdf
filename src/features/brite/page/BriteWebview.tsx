import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { usePress } from '#/core/hooks/use-press';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { Loader } from '#/ui/loader/Loader';
import { AboveKeyboard } from '#/ui/outside-pages/AboveKeyboard';
import { AppColors } from '#/ui/theme/colors';
import { useBritePayAndPlayInit } from '../flow/use-brite-pay-and-play-init';
import { briteInitErrorHandler } from '../rules/init-error';
import { isSessionOpen } from '../rules/outcomes';
import type { BriteModalParams } from '../rules/types';
import { BriteError } from './BriteError';
import { BritePage } from './BritePage';
import { useBriteTransaction } from './use-brite-transaction';

/** A payment or a login by bank: the page on which it happens, and the error page with its second try. */
export function BriteWebview({ flow, retryParams, session: firstSession }: BriteModalParams) {
  const [session, setSession] = useState(firstSession);
  const transaction = useBriteTransaction(flow, session);
  const { failure, isWaiting } = transaction;
  const initiatePnp = useBritePayAndPlayInit();

  const [beginAnew, isLoading] = usePress(async () => {
    const { amount, bonusCode } = retryParams ?? {};
    const next = await initiatePnp(amount, bonusCode).catch((refusal) => refusal);
    if (!isSessionOpen(next)) {
      briteInitErrorHandler(next);
      return;
    }
    setSession(next);
    transaction.reopen();
  });

  if (failure === 'page') return <ErrorScreen />;
  if (failure) {
    const { errorCode, deposit, finish } = failure;
    return (
      <BriteError
        errorCode={errorCode}
        errorTitle={flow === 'login' || finish ? undefined : 'errors.unableToComplete'}
        deposit={deposit}
        tryAgainHandler={finish ?? beginAnew}
        isTryAgainLoading={isLoading}
      />
    );
  }
  return (
    <AboveKeyboard>
      {transaction.isPageOpen && (
        <BritePage key={transaction.visit} signature={session.signature} {...transaction.pageEvents} />
      )}
      {isWaiting && <Loader absolute style={styles.cover} />}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({ cover: { backgroundColor: AppColors.background } });
