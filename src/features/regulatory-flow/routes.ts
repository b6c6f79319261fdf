declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** Shows the step that is due. */
      CustomFlowModal: undefined;
    }
  }
}
