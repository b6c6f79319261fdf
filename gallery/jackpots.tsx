import { NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { setAppConfig } from '#/core/remote-config/slice';
import { getStore } from '#/core/store/store';
import * as thrillTech from '#/core/store/thrill-tech';
import { JackpotWidget } from '#/features/jackpots/dashboard/JackpotWidget';
import { JackpotWinners } from '#/features/jackpots/dashboard/JackpotWinners';
import { createEngineEventHandler } from '#/features/jackpots/engine-events';
import { OptInModal } from '#/features/jackpots/OptInModal';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';

export const title = 'Jackpots';
export const group = 'Content';
export const caption = 'The four pots, who has won them, and the way in';

const euros = (value: number) => ({ value, currency: 'EUR' });
const pot = (id: string, value: number) => ({
  id,
  currentValue: value,
  isProgressive: true,
  userConvertedData: euros(value),
});
const winner = (winPotId: string, winAmount: number, userId: string, daysAgo: number) => ({
  winPotId,
  winAmount,
  userId,
  jackpotCurrency: 'EUR',
  brandId: '',
  timestamp: Date.now() - daysAgo * 86_400_000,
  userConvertedData: euros(winAmount),
});

function fillStore(): void {
  const { dispatch } = getStore();
  const contributions = [0.1, 0.2, 0.5].map((value) => ({ key: `stake_${value * 10}`, value }));
  dispatch(setAppConfig({ thrill_tech: { jackpots: { 'four-pots': { contributions } } } }));
  createEngineEventHandler().handle({
    event: 'JACKPOT_UPDATE',
    data: {
      id: 'four-pots',
      status: 'Running',
      currency: 'EUR',
      jackpotType: 'Jackpot',
      lastFetched: Date.now(),
      dataSource: 'ws',
      pots: [pot('mega', 412_806.12), pot('major', 9204.55), pot('minor', 618.4), pot('mini', 42.18)],
    },
  });
  dispatch(thrillTech.setWsState({ connected: true, lastAttempt: Date.now(), error: '' }));
  const winners = [winner('mini', 31.4, '100731', 0), winner('minor', 412.75, '100088', 1)];
  dispatch(thrillTech.setLastWinners({ 'four-pots': [...winners, winner('mini', 58.1, '100412', 3)] }));
}

export function Example() {
  useEffect(fillStore, []);
  return (
    <NavigationContainer>
      <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
        <JackpotWidget />
        <JackpotWinners variant="feed" />
        <OptInModal />
      </ScrollView>
    </NavigationContainer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.background },
  content: { gap: scale(20), padding: scale(20) },
});
