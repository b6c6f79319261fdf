import { selectIsLoggedIn } from '#/core/auth/selectors';
import { selectUserProfile } from '#/core/player/selectors';
import { selectCountryByIp } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { LanguageSelectorView } from './LanguageSelectorView';
import { saveLanguageOfPhone, saveLanguageOfPlayer } from './save-language';

interface Props {
  hasDivider?: boolean;
}

/** A player's language is kept in their profile, a visitor's on the phone. */
export const LanguageSelector = (props: Props) =>
  useAppSelector(selectIsLoggedIn) ? (
    <LanguageSelectorLoggedIn {...props} />
  ) : (
    <LanguageSelectorLoggedOut {...props} />
  );

function LanguageSelectorLoggedIn(props: Props) {
  const country = useAppSelector(selectUserProfile)?.countryCode;
  return <LanguageSelectorView {...props} country={country} save={saveLanguageOfPlayer} />;
}

function LanguageSelectorLoggedOut(props: Props) {
  const country = useAppSelector(selectCountryByIp);
  return <LanguageSelectorView {...props} country={country} save={saveLanguageOfPhone} />;
}
