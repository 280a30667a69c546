/*
 * Builds the frame that checkout pages share, from top to bottom: header, content, notice and
 * footer. The variant supplies the default header, the cover for a running payment and the action
 * that leaves the page. The content either lies in a ScrollView tied to useRevealedField or fills
 * the space and scrolls by itself.
 */
import { useImperativeHandle, type ReactNode, type Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PageNavigation } from '../../../ui/pager/createModalStack';
import { useRevealedField } from '../../../ui/screens/useRevealedField';
import { COLORS } from '../../../ui/theme/COLORS';
import { useCheckoutVariant } from '../variant/CheckoutVariant';
import { CheckoutPageBackHandler } from './CheckoutPageBackHandler';
import { PaymentNotice } from './PaymentNotice';

interface CheckoutPageProps {
  navigation: PageNavigation;
  /** Takes the place of the way back, for the arrow and the back button alike. */
  onBack?: () => void;
  /** Takes the place of the variant's own. */
  header?: ReactNode;
  /** Stays in sight beneath the content, also above the keyboard. */
  footer?: ReactNode;
  /** A payment runs. */
  isPaying?: boolean;
  /** For a content that scrolls by itself. */
  scroll?: boolean;
  /**
   * Set only while scroll is on; otherwise there is no ScrollView to give.
   */
  scrollView?: Ref<ScrollView | null>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The frame of a checkout page. */
export const CheckoutPage = ({
  navigation,
  onBack,
  header,
  footer,
  isPaying = false,
  scroll = true,
  scrollView,
  style,
  children,
}: CheckoutPageProps) => {
  const { actions, getPages } = useCheckoutVariant();
  const dispatch = useDispatch();
  const { bottom } = useSafeAreaInsets();
  const scroller = useRevealedField();
  // The ScrollView's own ref belongs to useRevealedField, so the caller gets the same view by this
  // way. Without a dependency list it is handed over after each render, and so follows when scroll
  // changes.
  useImperativeHandle<ScrollView | null, ScrollView | null>(scrollView, () => scroller.scrollView.current);
  const { Header, PayCover } = getPages();
  // The default way back leaves the decision to the variant's action, which gets the navigation to
  // carry it out.
  const leave = (): void => void dispatch(actions.hitHandleNavigationCustomCheckoutFlow({ navigation }));

  // Without a footer the content reaches the lower edge and adds the inset: 16 + 34 makes 50, with
  // a footer it stays 16. The cover comes last among the children, so that it is drawn over all
  // the others.
  return (
    <CheckoutPageBackHandler onBackButtonClick={onBack ?? leave}>
      <View style={[styles.page, style]}>
        {header ?? <Header navigation={navigation} />}
        {scroll ? (
          <ScrollView
            ref={scroller.scrollView}
            contentContainerStyle={[styles.content, { paddingBottom: footer ? 16 : 16 + bottom }]}
            innerViewRef={scroller.innerView}
            keyboardShouldPersistTaps="handled"
            onLayout={scroller.onLayout}
            style={styles.fill}
          >
            {children}
          </ScrollView>
        ) : (
          <View style={styles.fill}>{children}</View>
        )}
        <PaymentNotice isLast={!footer} />
        {footer}
        {isPaying && PayCover && <PayCover />}
      </View>
    </CheckoutPageBackHandler>
  );
};

/**
 * flexGrow lets short content fill the height, while longer content still scrolls.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { flex: 1, backgroundColor: COLORS.paleGrey },
  content: { flexGrow: 1, paddingTop: 20, paddingHorizontal: 16 },
});
