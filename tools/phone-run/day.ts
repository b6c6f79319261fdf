import type { Device } from './device';

type Chapter = (device: Device, look: (screen: string) => Promise<void>) => Promise<void>;

async function logIn(device: Device, email: string): Promise<void> {
  await device.press('LoginTab');
  await device.type('LoginScreen-email-input', email);
  await device.type('LoginScreen-password-input', 'Sandbox1!');
  await device.press('LoginScreen-login-btn');
  await device.sees('DepositTab');
}

async function logOut(device: Device): Promise<void> {
  await device.press('SideBarTab');
  await device.press('SideMenu-logout-item');
  await device.sees('LoginTab');
}

async function fillIn(device: Device, step: Record<string, string>): Promise<void> {
  for (const [field, text] of Object.entries(step)) await device.type(`Signup-${field}-input`, text);
  await device.press('Signup-step-btn');
}

/** A day with the app, which goes the same way on every device. */
export const day: Record<string, Chapter> = {
  async 'Nora joins'(device, look) {
    await device.press('SignupTab');
    await look('OstrixRegistrationStep-0');
    await fillIn(device, { emailID: 'nora@example.com', password: 'Harvest-moon7' });
    await look('OstrixRegistrationStep-1');
    await fillIn(device, {
      firstName: 'Nora',
      lastName: 'Quinnell',
      dob: '17051990',
      phoneNumber: '871234567',
    });
    await look('OstrixRegistrationStep-2');
    await fillIn(device, { address1: '1 Harbour Quay', zip: 'D02X285', city: 'Dublin' });
    await device.sees('Deposit without bonus');
  },

  async 'the phone ends the app while she pays, and she opens it again'(device) {
    await device.press('Deposit without bonus');
    const cashier = await device.pageIn('OstrixCashier-page');
    await cashier.getByRole('button', { name: 'Deposit €50' }).click();
    const bank = await device.pageIn('CashierExternalProvider-page');
    await bank.getByRole('button', { name: 'Pay', exact: true }).waitFor();
    await device.startAgain();
    await device.sees('DepositTab');
    await logOut(device);
  },

  async 'Mia logs in'(device, look) {
    await device.sees('LoginTab');
    await logIn(device, 'mia@example.com');
    await look('UserDashboardScreen');
  },

  async 'she finds a game in the lobby, plays a round and looks into its menu'(device, look) {
    await device.press('CasinoTab');
    await look('Lobby-casino');
    await device.press('Foxglove Fortune');
    const game = await device.pageIn('GamePage');
    await game.getByRole('button', { name: 'Spin' }).click();
    await game.getByText(/You win|Try again/).waitFor();
    await look('GamePage');
    await device.press('GameMenu-more');
    await look('SideBar-root');
    await device.goBack();
    await game.getByRole('button', { name: 'Close the game' }).click();
    await device.sees('CasinoTab');
  },

  async 'she deposits at the cashier'(device, look) {
    await device.press('DepositTab');
    await device.press('Continue');
    const cashier = await device.pageIn('OstrixCashier-page');
    await cashier.getByRole('button', { name: 'Deposit €50' }).waitFor();
    await look('OstrixCashier-page');
    await cashier.getByRole('button', { name: 'Deposit €50' }).click();
    const bank = await device.pageIn('CashierExternalProvider-page');
    await bank.getByRole('button', { name: 'Pay', exact: true }).click();
    await cashier.getByText('Deposit complete').waitFor();
    await cashier.getByRole('button', { name: 'Done' }).click();
  },

  async 'she goes through her account'(device, look) {
    await device.press('SideBarTab');
    await device.press('SideMenu-myaccount-item');
    await look('AccountMenuScreen-root');
    for (const [item, screen] of Object.entries({
      'AccountMenu-ProfileModal-item': 'ProfileScreen-root',
      'AccountMenu-KYCVerificationModal-item': 'VerificationScreen-root',
      'AccountMenu-BonusesModal-item': 'BonusesScreen-root',
    })) {
      await device.press(item);
      await look(screen);
      await device.goBack();
    }
    await device.press('AccountMenu-TransactionsCategoriesModal-item');
    await look('BetsTab-root');
    await device.press('From');
    await device.goBack();
    await device.press('AccountMenu-SettingsMenuModal-item');
    await look('SettingsMenuScreen-root');
    for (const [item, screen] of Object.entries({
      'SettingsMenu-CommunicationModal-item': 'CommunicationScreen-root',
      'SettingsMenu-MFAMainModal-item': 'MfaScreen-root',
      'SettingsMenu-PasswordModal-item': 'PasswordChangeScreen-root',
      'SettingsMenu-GamblingPausesInfoModal-item': 'GamblingPausesInfoScreen-root',
    })) {
      await device.press(item);
      await look(screen);
      await device.goBack();
    }
  },

  async 'she limits her deposits'(device, look) {
    await device.press('SettingsMenu-GamblingLimitsInitialModal-item');
    for (const step of [
      'GamblingLimitsInfoScreen',
      'GamblingLimitTypesScreen',
      'GamblingLimitPeriodsScreen',
    ]) {
      await look(`${step}-root`);
      await device.press('Continue');
    }
    await device.press('€100');
    await device.press('Continue');
    await device.sees('GamblingLimitConfirmationScreen-root');
    await device.pressTwiceAtOnce('Confirm');
    await device.sees('ActiveLimitItem-deposit-daily');
    await device.press('Header-close-button');
  },

  async 'she leaves the app, comes back and logs out'(device) {
    await device.leaveAndReturn();
    await logOut(device);
  },

  async 'Eva proves who she is by a photo and a picture that she has'(device, look) {
    await logIn(device, 'eva@example.com');
    await device.press('SideBarTab');
    await device.press('SideMenu-myaccount-item');
    await device.press('AccountMenu-KYCVerificationModal-item');
    await device.press('VerificationItem-identity');
    await device.press('Choose files');
    await device.press('Take a picture');
    await device.sees('FileContainer');
    await device.press('Choose files');
    await device.press('Choose a picture');
    await look('KYCUploadingScreen-root');
    await device.press('Send documents');
    await device.sees("We're reviewing your documents");
    await device.press('Header-close-button');
  },

  async 'she comes back by a message, and asks in the chat'(device) {
    await device.returnByMessage({ conversion_fasttrack_campaign: 'spring' });
    await device.press('SideBarTab');
    await device.press('SideMenu-help-item');
    await device.press('FAQCategoryList-1');
    await device.press('Can I have two accounts?');
    await device.press('Contact us');
    await device.press('Chat');
    await device.seesChat();
    await device.press('Header-close-button');
    await logOut(device);
  },

  async 'Aino, whose cashier is her bank, deposits'(device, look) {
    await logIn(device, 'aino@example.com');
    await device.press('DepositTab');
    await device.press('BriteCashier-action-btn');
    const choice = await device.pageIn('Brite-Webview');
    await choice.getByRole('button', { name: 'Northbank' }).click();
    const bank = await device.pageIn('BriteExternalProvider-page');
    await bank.getByRole('button', { name: 'Vahvista', exact: true }).click();
    await look('BriteReceipt-root');
    await device.goBack();
  },

  async 'she takes money home'(device, look) {
    await device.press('SideBarTab');
    await device.press('SideMenu-withdrawal-item');
    await device.type('BriteAmountSelector-amount', '50');
    await look('BriteCashierScreen-root');
    await device.pressTwiceAtOnce('BriteCashier-action-btn');
    await look('BriteReceipt-root');
    await device.goBack();
    await logOut(device);
  },
};
