/**
 * Places that the app and the operator's links already name and whose screens are yet to come: until then they open a
 * page that says so. Whoever builds a screen moves its line into the `routes.ts` of the feature.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      HallOfFameModal: undefined;
    }
  }
}

export {};
