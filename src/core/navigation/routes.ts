/**
 * Every route of the app and what it is opened with. Whoever owns a screen declares its route beside it, in the
 * feature's `routes.ts`:
 *
 *     declare global {
 *       namespace ReactNavigation {
 *         interface RootParamList {
 *           RaffleInfoModal: { title: string };
 *         }
 *       }
 *     }
 *
 * `RootParamList` holds what opens above the tabs, `TabRoutes` the tabs, `AccountRoutes` the account's screens.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      TabStack: InnerRoute<TabRoutes> | undefined;
      AccountStack: InnerRoute<AccountRoutes> | undefined;
    }
  }
}

export type Routes = ReactNavigation.RootParamList;
export type TabRoutes = ReactNavigation.TabRoutes;
export type AccountRoutes = ReactNavigation.AccountRoutes;

/** Parameters may be left out where every one of them may. */
type WithParams<Params> = undefined extends Params ? { params?: Params } : { params: Params };

/** Opens a route of a stack, or of the tabs, inside the route that holds them. */
export type InnerRoute<Inner extends object> = {
  [Name in keyof Inner]: {
    screen: Name;
    /** Goes back to the screen if it is open already. */
    pop?: boolean;
  } & WithParams<Inner[Name]>;
}[keyof Inner];

/** A place in the app, for a later visit. */
export type NavigationTarget = {
  [Name in keyof Routes]: { screen: Name } & WithParams<Routes[Name]>;
}[keyof Routes];

/** The parameters may be left out where the route allows it. */
export type Navigate<Options> = <Name extends keyof Routes>(
  ...route: undefined extends Routes[Name]
    ? [name: Name, params?: Routes[Name], options?: Options]
    : [name: Name, params: Routes[Name], options?: Options]
) => void;

/** What a route's screen is given. */
export interface ScreenProps<Params = undefined> {
  route: { name: string; params: Params };
}
