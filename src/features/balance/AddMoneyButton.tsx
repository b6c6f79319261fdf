import { StyleSheet } from 'react-native';
import { ELEMENT_ID, ELEMENTS_CATEGORY } from '#/constants/tracking';
import { trackElement } from '#/core/events/track-element';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { translate } from '#/core/translation/i18n';
import { withDpWdAvailabilityCheck } from '#/features/cashier/entry';
import { BrandIcon } from '#/icons/BrandIcon';
import { Button } from '#/ui/buttons/Button';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';

const ICON_SIZE = scale(22);

/** Opens the cashier: with its label on the dashboard, as a mere icon in the lobby. */
export const AddMoneyButton = withDpWdAvailabilityCheck(({ isLobby = false }: { isLobby?: boolean }) => {
  const title = translate('labels.addMoney');
  return (
    <Button
      accessibilityLabel={title}
      title={isLobby ? undefined : title}
      color={isLobby ? 'accent' : 'primary'}
      icon={
        <BrandIcon
          name="Card-Add"
          size={ICON_SIZE}
          color={isLobby ? AppColors.black : AppColors.white}
          preferFontIcon
        />
      }
      buttonStyle={isLobby && styles.compact}
      onPress={() => {
        RootNavigation.navigate('CashierRouterModal', { offerBonusSelectionModal: true });
        trackElement(ELEMENTS_CATEGORY.DASHBOARD, ELEMENT_ID.ADD_MONEY_BUTTON);
      }}
    />
  );
});

const styles = StyleSheet.create({ compact: { minWidth: scale(52) } });
