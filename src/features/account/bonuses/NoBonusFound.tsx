import { useNavigation } from '#/core/navigation/use-navigation';
import { isRewardsSectionEmpty } from '#/core/rewards-section';
import { useSignalValue } from '#/core/signals';
import { translate } from '#/core/translation/i18n';
import { GiftCard } from '#/icons/pictures';
import { Button } from '#/ui/buttons/Button';
import { EmptyMessage } from '#/ui/lists/EmptyMessage';

/** Stands in for a list without bonuses, with the way to those on offer. */
export function NoBonusFound({ type }: { type: 'active' | 'history' }) {
  const navigation = useNavigation();
  return (
    <EmptyMessage
      picture={GiftCard}
      title={translate(type === 'active' ? 'bonus.noActiveBonuses' : 'bonus.noHistoryBonuses')}
      description={translate('bonus.noBonusesDescription')}
    >
      <Button
        size="lg"
        title={translate('labels.seeAvailableBonuses')}
        disabled={useSignalValue(isRewardsSectionEmpty)}
        onPress={() =>
          navigation.navigate('TabStack', { screen: 'HomeTab', params: { scrollToSectionKey: 'REWARD' } })
        }
      />
    </EmptyMessage>
  );
}
