import type { ComponentProps } from 'react';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { withDpWdAvailabilityCheck } from '#/features/cashier/entry';
import { Chip, Clock, CreditCards } from '#/icons/pictures';
import { Button } from '#/ui/buttons/Button';
import { EmptyMessage } from '#/ui/lists/EmptyMessage';
import type { TransactionTab } from './transaction-tabs';

const MESSAGES = {
  BetsTab: {
    picture: Chip,
    title: 'transaction.noBets',
    description: 'transaction.noBetsDescription',
  },
  PaymentsTab: {
    picture: CreditCards,
    title: 'transaction.noPayments',
    description: 'transaction.noPaymentsDescription',
  },
  SessionsTab: {
    picture: Clock,
    title: 'transaction.noSessions',
    description: 'transaction.noSessionsDescription',
  },
} as const;

/** Stands in for a list without records, with the way to the first ones. */
export function NoTransactionsMessage({ activeTab }: { activeTab: TransactionTab }) {
  const navigation = useNavigation();
  const { picture, title, description } = MESSAGES[activeTab];
  return (
    <EmptyMessage picture={picture} title={translate(title)} description={translate(description)}>
      {activeTab === 'PaymentsTab' ? (
        <CashierButton
          title={translate('labels.depositOrWithdrawMoney')}
          onPress={() => navigation.navigate('CashierRouterModal', { offerBonusSelectionModal: true })}
        />
      ) : (
        <LargeButton
          title={translate('labels.seeAllGames')}
          onPress={() => navigation.navigate('TabStack', { screen: 'CasinoTab' })}
        />
      )}
    </EmptyMessage>
  );
}

const LargeButton = (props: ComponentProps<typeof Button>) => <Button size="lg" {...props} />;
const CashierButton = withDpWdAvailabilityCheck(LargeButton);
