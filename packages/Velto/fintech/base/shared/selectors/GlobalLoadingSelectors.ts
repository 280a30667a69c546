interface State {
  readonly globalLoaders?: { readonly pocSmallLoader?: boolean };
}

export const GlobalLoadingSelectors = {
  getisPOCSmallLoader: (state: State) => state.globalLoaders?.pocSmallLoader,
};
