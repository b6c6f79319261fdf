/*
 * Builds the screens for login and for registration from one component. The first slide of the
 * welcome banner is taken apart by type: its pictures are drawn ahead of the form, and for a
 * registration its texts become the headings of the box. A login has a fixed headline instead, no
 * modal header, and a second button for going on without a deposit.
 */
import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useWelcomeBanner } from '#/api/platform-layer/use-welcome-banner';
import { translate } from '#/core/translation/i18n';
import { BannerComponentsEnum, BannersContentParser, readSlides } from '#/features/home/entry';
import { ModalHeader } from '#/ui/modals/ModalHeader';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import type { BriteAuthVariant } from '../rules/constants';
import { BriteBox } from './BriteBox';
import { BriteLoginWithoutDepositButton } from './BriteLoginWithoutDepositButton';
import { getHeadings } from './headings';

export const BritePreLoginScreen = () => <BritePreAuthScreen variant="login" />;

export const BritePreRegisterScreen = () => <BritePreAuthScreen variant="register" />;

/** Where a login or a registration through the bank begins, before the picture of the market's welcome. */
function BritePreAuthScreen({ variant }: { variant: BriteAuthVariant }) {
  const isLogin = variant === 'login';
  // Only the first slide is used. If there is none, the empty list leaves no pictures and no texts
  // to make headings from, but the box still stands.
  const [slide = []] = readSlides(useWelcomeBanner()[0]);
  // The slide's texts are kept out of the pictures; in a registration the box shows them itself,
  // and they would otherwise stand there twice.
  const pictures = slide.filter(({ type }) => type === BannerComponentsEnum.ImageListComponent);
  const headings = isLogin ? { headline: translate('brite.loginModalTitle') } : getHeadings(slide);
  return (
    <ModalLayout testID="BritePreAuthScreen-root">
      {!isLogin && <ModalHeader title={translate('brite.modalDepositTitle')} />}
      <View style={styles.body}>
        <BannersContentParser componentsData={pictures} />
        <KeyboardAwareScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          <BriteBox {...headings} briteMaintenanceVariant={isLogin ? 'login' : 'registration'} />
          {isLogin && <BriteLoginWithoutDepositButton />}
        </KeyboardAwareScrollView>
      </View>
    </ModalLayout>
  );
}

/**
 * flexGrow lets the content fill the screen, so a short form is centred, and still lets it grow
 * beyond, so a tall one scrolls.
 */
const styles = StyleSheet.create({
  body: { flex: 1, overflow: 'hidden' },
  content: {
    flexGrow: 1,
    width: '100%',
    maxWidth: scale(420),
    alignSelf: 'center',
    justifyContent: 'center',
    gap: scale(16),
    padding: DEFAULT_HORIZONTAL_PADDING,
  },
});
