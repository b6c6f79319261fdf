import type { Legislation } from '#/constants/legislations';
import type { TranslationKey } from '#/constants/translation-keys';

interface BaseItem {
  titleKey: TranslationKey;
  description: TranslationKey;
  icon: string;
  /** Marks the icon while the operator still wants documents. */
  hasVerificationAlert?: boolean;
  screen: string;
  /** Only players under one of them see the entry. */
  legislationsRequired?: readonly Legislation[];
}

export const menuItems = [
  {
    titleKey: 'account.identityVerification',
    description: 'account.identityVerificationDescription',
    icon: 'Person-Verify',
    hasVerificationAlert: true,
    screen: 'KYCVerificationModal',
  },
  {
    titleKey: 'account.bonusesMenu',
    description: 'account.bonusesMenuDescription',
    icon: 'Gift',
    screen: 'BonusesModal',
  },
  {
    titleKey: 'account.transactionsMenu',
    description: 'account.transactionsMenuDescription',
    icon: 'Exchange',
    screen: 'TransactionsCategoriesModal',
  },
  {
    titleKey: 'account.settingsMenu',
    description: 'account.settingMenuDescription',
    icon: 'Gear',
    screen: 'SettingsMenuModal',
  },
  {
    titleKey: 'account.personalInfoMenu',
    description: 'account.personalInfoMenuDescription',
    icon: 'Person',
    screen: 'ProfileModal',
  },
] as const satisfies readonly BaseItem[];

export type MenuItem = BaseItem & Pick<(typeof menuItems)[number], 'screen'>;
