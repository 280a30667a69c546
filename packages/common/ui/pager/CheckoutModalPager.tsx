/*
 * Joins a modal stack to the screen: it subscribes to the stack's pages and draws each in an
 * animated layer with its own error boundary. Ways back meet in one `goBack`, which prefers what
 * the top page registered through `PageFocus` and otherwise asks the stack. A page that leaves
 * stays drawn until its layer reports it gone, and only then is it removed from the stack.
 */
import { useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorBoundary } from '../screens/ErrorBoundary';
import { ModalWindow } from '../sheets/ModalWindow';
import { SheetStage } from '../sheets/SheetStage';
import { ScreenInsets } from '../theme/ScreenInsets';
import type { ModalStack, PageEntry, ShownPage } from './createModalStack';
import { PageFailure } from './PageFailure';
import { PageFocus } from './PageFocus';
import { PageLayer } from './PageLayer';

interface StackPageProps {
  entry: PageEntry;
  page: ShownPage;
  isFirst: boolean;
  isFocused: boolean;
  /** The pages' own ways out, by the keys of the pages. */
  waysBack: Map<string, () => void>;
  onBack: () => void;
  onGone: (key: string) => void;
}

const StackPage = ({ entry, page, isFirst, isFocused, waysBack, onBack, onGone }: StackPageProps) => {
  const { key, params, navigation, isLeaving = false } = page;
  // When this function changes identity, `usePageBack` cleans up and registers again. The cleanup
  // runs first, so the entry it deletes is the old one.
  const takeBack = (way: () => void) => {
    waysBack.set(key, way);
    return () => void waysBack.delete(key);
  };
  return (
    <PageLayer
      isFirst={isFirst}
      isFocused={isFocused}
      isLeaving={isLeaving}
      isSheet={entry.isSheet}
      onBack={onBack}
      onGone={() => onGone(key)}
      testID={entry.name}
    >
      <PageFocus value={{ isFocused, takeBack }}>
        <ErrorBoundary
          name={entry.name}
          renderFailure={(tryAgain) => <PageFailure onBack={onBack} onTryAgain={tryAgain} />}
        >
          <entry.component navigation={navigation} routes={{ name: entry.name, params }} />
        </ErrorBoundary>
      </PageFocus>
    </PageLayer>
  );
};

interface CheckoutModalPagerProps {
  /** The first one opens when no other is asked for. */
  pages: readonly PageEntry[];
  stack: ModalStack;
}

/**
 * Draws a stack of pages in a window over the screen. A page keeps its state for as long as it stands in the stack, and
 * lets the one beneath show through where it paints no background.
 */
export const CheckoutModalPager = ({ pages, stack }: CheckoutModalPagerProps) => {
  const shown = useSyncExternalStore(stack.subscribe, stack.getPages);
  // One map for the pager's whole life. Changing it draws nothing anew, which is enough because
  // `goBack` reads it only when called.
  const [waysBack] = useState(() => new Map<string, () => void>());
  // Leaving pages are passed over: with A beneath a leaving B, A has the focus while B still
  // slides out.
  const top = shown.findLast(({ isLeaving }) => !isLeaving);

  const goBack = (): void => {
    // With every page leaving there is no top, so a second press does nothing. A registered way
    // replaces the stack's `goBack`, so the page may also stay.
    if (top) (waysBack.get(top.key) ?? top.navigation.goBack)();
  };

  // The window is visible while any page is listed, leaving ones too, so the last page can finish
  // its way out.
  return (
    <ModalWindow onClose={goBack} statusBarTranslucent transparent visible={shown.length > 0}>
      <SheetStage avoidsKeyboard onEscape={goBack}>
        <ScreenInsets>
          <View style={styles.fill}>
            {shown.map((page, index) => {
              // A missing or unknown name gets the first entry; with an empty list nothing is
              // drawn.
              const entry = pages.find(({ name }) => name === page.name) ?? pages[0];
              return (
                entry && (
                  <StackPage
                    key={page.key}
                    entry={entry}
                    isFirst={index === 0}
                    isFocused={page === top}
                    onBack={goBack}
                    onGone={stack.gone}
                    page={page}
                    waysBack={waysBack}
                  />
                )
              );
            })}
          </View>
        </ScreenInsets>
      </SheetStage>
    </ModalWindow>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1, overflow: 'hidden' } });
