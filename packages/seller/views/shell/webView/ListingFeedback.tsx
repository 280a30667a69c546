/*
 * Asks in the shared modal how posting a property went, and tracks the answer. A choice is tracked
 * first and then closes the modal with isAnswered, which the close handler uses to tell an answer
 * from a closing by something else. The way back to the tabs therefore hangs on the closing, not
 * on the buttons.
 */
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { hideModal, showModal } from '../../shared/modalBox';
import { openFrontWith } from '../../shared/resets';
import { EA, EC, HOOKS_NAME } from '../../shared/sellerEvents';

const ANSWERS = ['Easy', 'So-so', 'Hard'];

const answer = (cta: string): void => trackEvent(EC.LISTING_UPLOAD, EA.LISTING_FEEDBACK, { cta });

const ListingFeedback = () => {
  // The event goes out before the modal is hidden, as hiding hands control to the close handler.
  const choose = (cta: string): void => {
    answer(cta);
    hideModal({ isAnswered: true });
  };
  return (
    <View style={styles.content}>
      <RoleText kind="title">How was it to post your property?</RoleText>
      <View style={styles.answers}>
        {ANSWERS.map((title) => (
          <View key={title} style={styles.answer}>
            <ActionButton
              buttonType="OUTLINE"
              onPress={() => choose(title)}
              outlineBtnColor={ROLES.light.accent}
              title={title}
            />
          </View>
        ))}
      </View>
    </View>
  );
};

/** Asks an owner who has just posted, and leads back to the tabs. */
export const openFeedbackModal = (): void =>
  showModal({
    headerComponent: () => true,
    disableSafeArea: true,
    renderedComponent: () => <ListingFeedback />,
    // Tracks a close whatever the cause, so choosing 'Easy' sends 'Easy' and then the close. Only
    // a close by the user or by an answer resets the front screen.
    onModalClose: (byUser, { isAnswered }) => {
      answer(EA.CLOSE);
      // Else a link has closed it, and opens its own page.
      if (byUser || isAnswered) openFrontWith({ source: HOOKS_NAME.WEB_VIEW_BACK });
    },
  });

const styles = StyleSheet.create({
  content: { rowGap: 20, paddingTop: 32, paddingHorizontal: 20, paddingBottom: 32 },
  answers: { flexDirection: 'row', columnGap: 8 },
  answer: { flex: 1 },
});
