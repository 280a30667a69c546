/*
 * Shows the payer's undertaking in a modal sheet and renders the link that opens it. Both
 * components read the same selector, and the link renders nothing for an empty text, so it never
 * opens a blank sheet. A link pressed inside the text is checked first, then the modal closes, and
 * the app's web view opens from the closing callback.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ResourceIds } from '@tavreno/common/shared/constants/ResourceIds';
import { BUTTONS_TXT } from '@tavreno/common/shared/strings/BUTTONS_TXT';
import { isValidHttpUrl } from '@tavreno/common/shared/utilities/urlSchemes';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { WebPage } from '@tavreno/common/ui/webPage/WebPage';
import { trackEvent } from '../../shared/analytics';
import { getSuiteNavigator } from '../../shared/getSuiteNavigator';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { hideModal, showPocModal } from '../modal/showPocModal';
import { EA } from '../shared/payRentEvents';
import { POCSelectors } from '../state/POCSelectors';
import { checkoutEvents } from './checkoutEvents';
import { checkoutStrings } from './checkoutStrings';

/**
 * Fixed, because the page inside takes flex: 1 and needs a bounded parent to fill what the button
 * leaves.
 */
const HEIGHT = 550;

/** It never leads away inside itself: what it links to opens as a page of its own. */
const openLink = (url: string): void => {
  if (!isValidHttpUrl(url)) return;
  // Navigation is passed as a callback so that it follows the closing of the modal. Without a
  // navigator it does nothing.
  hideModal(() => getSuiteNavigator()?.navigate('IN_APP_WEB_VIEW', { url }));
};

/** What the payer undertakes, word for word. */
export const UndertakingTermsSheet = () => {
  const undertaking = useSuiteSelector(POCSelectors.getUserUndertakingData);
  // The empty dependency list reports the opening once per mount, not again when the text changes.
  useEffect(() => trackEvent(checkoutEvents.TC_SCREEN, EA.OPEN), []);
  return (
    <View style={styles.sheet}>
      <View style={styles.page} testID={ResourceIds.WEBVIEW_MODAL}>
        <WebPage html={undertaking} onLink={openLink} />
      </View>
      <PrimaryButton onPress={() => hideModal()} title={BUTTONS_TXT.READ_AND_UNDERSTAND} />
    </View>
  );
};

/** Leads to the undertaking, where there is one. */
export const UndertakingLink = () => {
  const hasText = useSuiteSelector((state) => POCSelectors.getUserUndertakingData(state) !== '');
  if (!hasText) return null;
  return (
    <RoleText
      accessibilityRole="link"
      kind="note"
      onPress={() => showPocModal({ renderedComponent: () => <UndertakingTermsSheet /> })}
      style={styles.link}
      tone="accent"
    >
      {checkoutStrings.undertaking}
    </RoleText>
  );
};

const styles = StyleSheet.create({
  sheet: { height: HEIGHT, padding: 16, gap: 16 },
  page: { flex: 1, borderRadius: 16, overflow: 'hidden' },
  link: { textAlign: 'center', paddingVertical: 8 },
});
