import { getBottomNavItems } from './bottom-nav-items';

const list = [
  'home',
  'wallet',
  { item: 'casino', isButton: true },
  { item: 'more', isButton: true },
  'login',
  'nonsense',
  'constructor',
  'casino',
];
const shown = (isLoggedIn: boolean) =>
  getBottomNavItems(list, isLoggedIn).items.map(
    ({ tab, isButton }) => `${tab.name}${isButton ? ' button' : ''}`,
  );

test('the list gives the tabs of the login state, each once; "more" is never a button', () => {
  expect(shown(true)).toEqual(['HomeTab', 'DepositTab', 'CasinoTab button', 'SideBarTab']);
  expect(shown(false)).toEqual(['CasinoTab button', 'SideBarTab', 'LoginTab']);
});
