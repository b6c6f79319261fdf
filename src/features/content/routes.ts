declare global {
  namespace ReactNavigation {
    interface RootParamList {
      HtmlModal: { html?: string; title?: string };
    }
  }
}

export {};
