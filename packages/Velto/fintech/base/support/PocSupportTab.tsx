/*
 * Puts together the help tab: a chat entry, the contact buttons and the questions with their
 * search. The chat entry and the button shown for a search without results run the same function,
 * which either opens the list of payments or asks for a login first. The login window lies beside
 * the layout, and its closing decides whether the way to the payments goes on. The layout gets no
 * navigation here, so it draws the low header without a back button.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getIsLoggedIn, getUserName } from '@tavreno/common/domain/accounts/UserSelectors';
import { payRentStrings } from '@tavreno/common/shared/strings/payRentStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { PocLoginModal } from '../accounts/PocLoginModal';
import { useSuiteSelector } from '../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../shared/useSuiteNavigation';
import { Faqs } from './faq/Faqs';
import { HelpAndSupportLayout } from './HelpAndSupportLayout';
import { pocProfileTestId } from './pocProfileTestId';
import { SUPPORT_IMAGES } from './SUPPORT_IMAGES';
import { SupportContactButtons } from './SupportContactButtons';
import { supportStrings } from './supportStrings';

/** Answers a payer’s questions, and leads to who knows more. */
export const PocSupportTab = () => {
  const navigation = useSuiteNavigation();
  const isLoggedIn = useSuiteSelector(getIsLoggedIn);
  const userName = useSuiteSelector(getUserName);
  // Set by a press on chat while logged out, and cleared whenever the login window closes, with or
  // without a login.
  const [isLoginOpen, setLoginOpen] = useState(false);

  // Shared by both ways in: straight from a press when logged in, or from afterLogin.
  const openHelp = (): void => navigation.navigate('HELP_TRANSACTION_LIST_SCREEN', { userName });
  // The chat is about a payment, and only who is logged in has any.
  const chat = (): void => (isLoggedIn ? openHelp() : setLoginOpen(true));
  // The window is closed in either case, before the page changes, so that it isn't still open on
  // coming back. Who gives up the login stays on the tab.
  const afterLogin = (hasLoggedIn: boolean): void => {
    setLoginOpen(false);
    if (hasLoggedIn) openHelp();
  };

  // The fragment is needed because the login window is a sibling of the page and not part of its
  // scrolled content.
  return (
    <>
      <HelpAndSupportLayout
        contentStyle={styles.content}
        testID={pocProfileTestId.helpAndSupportProfileScreen}
      >
        <PressArea onPress={chat} style={styles.chat} testID="supportChat">
          <KitImage source={SUPPORT_IMAGES.bot} style={styles.bot} />
          <View style={styles.words}>
            <RoleText kind="heading" style={styles.onChat}>
              {payRentStrings.chatWithUs}
            </RoleText>
            <RoleText kind="note" style={styles.onChat}>
              {supportStrings.chatHint}
            </RoleText>
          </View>
          <ChevronRight color={COLORS.white} size={20} />
        </PressArea>
        <SupportContactButtons />
        <RoleText kind="heading" style={styles.heading}>
          {payRentStrings.frequentlyAskedQuestions}
        </RoleText>
        <Faqs onContact={chat} />
      </HelpAndSupportLayout>
      <PocLoginModal isOpen={isLoginOpen} onClose={afterLogin} />
    </>
  );
};

const styles = StyleSheet.create({
  content: { rowGap: 12, paddingHorizontal: 24, paddingTop: 8 },
  chat: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    padding: 14,
    borderRadius: 12,
    backgroundColor: COLORS.darkPurple2,
  },
  bot: { width: 37, height: 37 },
  words: { flex: 1, rowGap: 2 },
  onChat: { color: COLORS.white },
  heading: { marginTop: 12 },
});
