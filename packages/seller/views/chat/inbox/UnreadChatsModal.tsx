/*
 * Shows the unread chats it is given as a sheet of rows, and lays a full page over everything for
 * the one being answered. Whether the sheet is offered depends on a stored count and on
 * eligibility, which is asked for when the component mounts. Pressing a row closes the sheet and
 * opens the page, and going back from the page either reopens the sheet or moves on to the
 * unlocked lead. The ids of answered chats live in component state, so they are forgotten on
 * unmount, while the lead itself arrives through the store. The last answer asks for the lead, and
 * the footer button can ask again.
 */
import { useEffect, useState } from 'react';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { SOURCES } from '@tavreno/common/frame/analytics/SOURCES';
import { useFocusedBack } from '@tavreno/common/frame/navigation/useFocusedBack';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { ScreenHeader } from '@tavreno/common/ui/headers/ScreenHeader';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import type { ChatInboxRow } from '../chatActions';
import { freeLeadsModalCountIncrement, setFreeLeadType } from '../chatExtras';
import { fetchChatIncentiveEligibility, fetchChatIncentiveLead } from '../freeLeadActions';
import { ChatThread } from '../thread/ChatThread';

/** So many answers bring a lead. */
export const UNLOCKING_CHATS = 5;
/** So often somebody is told of it. */
const MOST_OFFERS = 4;

interface UnreadChatsModalProps {
  /**
   * The length of this list, not UNLOCKING_CHATS, sets how many answers are needed here and what
   * the title and progress say.
   */
  unreadChatThreadData: readonly ChatInboxRow[];
  showFreeLeadsUnlockedModal: () => void;
}

/** Whether it is offered now. The offer counts once it is seen. */
const useOffer = (): boolean => {
  const dispatch = useSellerDispatch();
  const count = useSellerSelector(({ chatExtras }) => chatExtras.freeLeadModalCount);
  // Keeps what was true at mount. With a count of 3 the offer is allowed, and its own showing
  // raises the count to 4; compared anew at each render, the offer would withdraw itself. The next
  // mount starts from 4 and offers nothing.
  const [mayOffer] = useState(count < MOST_OFFERS);
  const isEligible = useSellerSelector(({ chatExtras }) => chatExtras.freeLeadSellerEligibility);
  const isOffered = mayOffer && isEligible;
  // Past the limit the answer couldn't change anything, so eligibility isn't even asked for.
  useEffect(() => {
    if (mayOffer) dispatch(fetchChatIncentiveEligibility());
  }, [dispatch, mayOffer]);
  // Depends on the offer and not on the count, so that the increment doesn't set off another one.
  useEffect(() => {
    if (isOffered) dispatch(freeLeadsModalCountIncrement());
  }, [dispatch, isOffered]);
  return isOffered;
};

interface AnswerPageProps {
  dialog: ChatInboxRow;
  /**
   * Worded by the modal, so the header counts up while the thread stays open.
   */
  progress: string;
  onBack: () => void;
  onAnswered: () => void;
}

const AnswerPage = ({ dialog, progress, onBack, onAnswered }: AnswerPageProps) => {
  useFocusedBack(onBack);
  return (
    <View style={styles.page}>
      <ScreenHeader
        backAction={onBack}
        headerStyle={styles.bar}
        headerTintColor={ROLES.light.text}
        headerTitle={progress}
        headerTitleSize={16}
        headerTitleStyle={FONTS.getFontStyle('500')}
        statusBarColor={ROLES.light.card}
        statusBarStyle="dark-content"
      />
      <ChatThread
        isEmbedded
        dialog={{ ...dialog, fromChatInbox: true, source: SOURCES.CHAT_INBOX_SCREEN }}
        onAnswered={onAnswered}
      />
    </View>
  );
};

/** Five chats wait: whoever answers them here gets a lead for free. */
export const UnreadChatsModal = ({
  unreadChatThreadData,
  showFreeLeadsUnlockedModal,
}: UnreadChatsModalProps) => {
  const dispatch = useSellerDispatch();
  const sheet = useSheet({ isOpen: useOffer() });
  const [answering, setAnswering] = useState<ChatInboxRow>();
  const [answered, setAnswered] = useState<readonly string[]>([]);
  // Comparing lengths is enough because noteAnswer lets no id in twice. An empty list would count
  // as done at once, as 0 equals 0.
  const isDone = answered.length === unreadChatThreadData.length;
  // Needs isDone too, so a lead type that was already in the store doesn't count before the last
  // answer.
  const hasLead = useSellerSelector(({ chatExtras }) => chatExtras.freeLeadType !== '') && isDone;
  const progress = `${answered.length} of ${unreadChatThreadData.length} answered`;

  // Serves both the last answer and the footer button while no lead is there. The reset goes out
  // before the request, so it can't wipe out what the request brings.
  const claim = (): void => {
    dispatch(setFreeLeadType(undefined));
    dispatch(fetchChatIncentiveLead());
  };
  // A thread may report several answers for one chat; only the first one counts, and so the lead
  // is asked for once from here.
  const noteAnswer = ({ _id }: ChatInboxRow): void => {
    if (answered.includes(_id)) return;
    setAnswered([...answered, _id]);
    // The state set above shows only in the next render, so the new answer is added by hand: with
    // four of five answered before, 4 + 1 equals 5 and the lead is claimed.
    if (answered.length + 1 === unreadChatThreadData.length) claim();
  };
  // Pressing a row closed the sheet, so without a lead it has to be opened again here, or nothing
  // would be left on the screen to go on with.
  const goBack = (): void => {
    setAnswering(undefined);
    if (hasLead) showFreeLeadsUnlockedModal();
    else sheet.open();
  };

  // The page is opened from the callback given to close, not beside it, so that the sheet and the
  // page don't compete. Answered rows can still be pressed.
  const renderChat = (dialog: ChatInboxRow) => (
    <PressArea
      key={dialog._id}
      onPress={() => sheet.close(undefined, () => setAnswering(dialog))}
      style={styles.chat}
      testID="waitingChat"
    >
      <View style={styles.words}>
        <RoleText kind="heading" numberOfLines={1}>
          {dialog.name}
        </RoleText>
        <RoleText numberOfLines={1} tone="quiet">
          {dialog.message}
        </RoleText>
      </View>
      {answered.includes(dialog._id) ? (
        <CircleCheck accessibilityLabel="Answered" color={ROLES.light.success} size={22} />
      ) : (
        <ChevronRight color={ROLES.light.quiet} size={20} />
      )}
    </PressArea>
  );
  return (
    <>
      <Sheet
        footer={
          isDone && (
            <PrimaryButton
              onPress={hasLead ? () => sheet.close(undefined, showFreeLeadsUnlockedModal) : claim}
              style={styles.button}
              title={hasLead ? 'See your free lead' : 'Get your free lead'}
            />
          )
        }
        header={
          <View style={styles.heading}>
            <RoleText kind="title">Answer {unreadChatThreadData.length} chats, get a lead for free</RoleText>
            <RoleText tone="quiet">{progress}</RoleText>
          </View>
        }
        sheet={sheet}
      >
        {unreadChatThreadData.map(renderChat)}
      </Sheet>
      {answering && (
        <AnswerPage
          dialog={answering}
          onAnswered={() => noteAnswer(answering)}
          onBack={goBack}
          progress={progress}
        />
      )}
    </>
  );
};

/**
 * The page is positioned absolutely with a zIndex, so it covers its surroundings instead of being
 * laid out below them.
 */
const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, zIndex: 2, backgroundColor: ROLES.light.card },
  bar: { backgroundColor: ROLES.light.card },
  heading: { rowGap: 4, paddingHorizontal: 16, paddingBottom: 12 },
  chat: { flexDirection: 'row', alignItems: 'center', columnGap: 12, paddingHorizontal: 16, minHeight: 64 },
  words: { flex: 1, rowGap: 2 },
  button: { margin: 16 },
});
