import { StyleSheet, View } from 'react-native';
import { useFAQCategories } from '#/api/platform-layer/use-faq';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { ImgIx } from '#/ui/images/ImgIx';
import { Loader } from '#/ui/loader/Loader';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

const ICON_SIZE = scale(22);

export function FAQCategoryList() {
  const { currentData: categories = [], isLoading, isError, refetch } = useFAQCategories();
  const navigation = useNavigation();
  if (isLoading) return <Loader />;
  if (isError && !categories.length) {
    return <ErrorScreen buttonMessage={translate('generic.tryAgain')} buttonAction={refetch} />;
  }
  return (
    <View style={styles.list}>
      {categories.map(({ id, title, meta }, position) => (
        <Touchable
          key={id}
          testID={`FAQCategoryList-${id}`}
          onPress={() =>
            navigation.navigate('FAQStack', { screen: 'FAQCategoryModal', params: { categoryId: id } })
          }
          style={[styles.row, position > 0 && styles.ruled]}
        >
          {meta?.src && <ImgIx src={meta.src} width={ICON_SIZE} height={ICON_SIZE} resizeMode="contain" />}
          <Text style={styles.title}>{title}</Text>
          <BrandIcon name="Chevron-Right" size={scale(18)} color={AppColors.textPrimary} aria-hidden />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: {
    overflow: 'hidden',
    marginHorizontal: DEFAULT_HORIZONTAL_PADDING,
    marginVertical: scale(22),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.lightGray,
  },
  row: {
    minHeight: scale(54),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    paddingHorizontal: scale(16),
    paddingVertical: scale(8),
  },
  ruled: { borderTopWidth: 1, borderColor: AppColors.border },
  title: { flex: 1, fontSize: scale(15), fontWeight: '600', color: AppColors.textPrimary },
});
