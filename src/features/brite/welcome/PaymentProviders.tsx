/*
 * Shows a row of logos from the remote config, and nothing if the config is missing, switched off
 * or without icons.
 */
import { StyleSheet, View } from 'react-native';
import { selectBritePaymentProvidersConfig } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { ImgIx } from '#/ui/images/ImgIx';
import { scale } from '#/ui/theme/sizes';

const DEFAULT_LIMIT = 3;

/** The logos of the banks and services that the player can pay with. */
export function PaymentProviders() {
  const {
    enabled,
    maxProvidersToDisplay,
    providerIcons = [],
  } = useAppSelector(selectBritePaymentProvidersConfig) ?? {};
  // A maximum of 0 counts as none given and means three.
  const icons = providerIcons.slice(0, maxProvidersToDisplay || DEFAULT_LIMIT);
  if (!enabled || !icons.length) return null;
  return (
    <View style={styles.row}>
      {icons.map(({ src }) => (
        <ImgIx
          key={src}
          src={src}
          height={scale(40)}
          containerStyle={{ maxWidth: `${100 / icons.length - 2}%` }}
        />
      ))}
    </View>
  );
}

/**
 * With three logos each is at most 100 / 3 - 2, about 31.3% wide, so they fit on one row and the
 * remaining 6% becomes the space between them.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
});
