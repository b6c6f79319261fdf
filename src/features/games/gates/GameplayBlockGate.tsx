import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUserTags } from '#/api/player/use-cashier';
import { DEFAULT_ANIMATION_DURATION } from '#/constants/animations';
import { USER_TAGS } from '#/constants/bonuses';
import { useNavigation } from '#/core/navigation/use-navigation';
import { service } from '#/core/services';
import { translate } from '#/core/translation/i18n';
import { sleep } from '#/core/utils/timing';
import { Warning } from '#/icons/pictures';
import { Button } from '#/ui/buttons/Button';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { scale } from '#/ui/theme/sizes';
import { GameSurroundings } from './GameSurroundings';
import { GoBackButton } from './GoBackButton';
import { WaitingNotification } from './WaitingNotification';

const BLOCKING_TAGS: readonly string[] = [USER_TAGS.GAMEPLAY_BLOCKED];

/** Closed to players whom the back office has tagged; open where asking for the tags has failed, not while it is slow. */
export function GameplayBlockGate({ children }: { children: ReactNode }) {
  const { currentData: tags, isFetching } = useUserTags();
  const [isAnswered, setIsAnswered] = useState(false);
  // For good: a later request must not interrupt a game. Tags that come later still close it.
  if (!isAnswered && (tags || !isFetching)) setIsAnswered(true);

  if (tags?.some((tag) => BLOCKING_TAGS.includes(tag))) return <GameplayBlockedScreen />;
  if (isAnswered) return children;
  return (
    <>
      <GameSurroundings />
      <WaitingNotification />
    </>
  );
}

function GameplayBlockedScreen() {
  const { goBack } = useNavigation();
  return (
    <ErrorScreen
      testID="GameplayBlocked"
      icon={Warning}
      title={translate('errors.gameplayBlockTitle')}
      description={translate('errors.gameplayBlockMessage')}
      displayDefaultActionButton={false}
      bottomContent={
        <View style={styles.buttons}>
          <Button title={translate('labels.continueToChat')} onPress={() => leaveForChat(goBack)} />
          <GoBackButton />
        </View>
      }
    />
  );
}

async function leaveForChat(goBack: () => void) {
  goBack();
  await sleep(DEFAULT_ANIMATION_DURATION);
  await service('support')?.openChat();
}

const styles = StyleSheet.create({ buttons: { width: '100%', gap: scale(10), marginTop: scale(24) } });
