/*
 * Leads a seller through asking for a short video, from the form to the answer, within one bottom
 * sheet. The request hook holds the choices and the outcome, and this component picks the view
 * that fits them. The language picker is a second page that replaces the content and the header's
 * icon. If the video is already finished, the form is skipped and the sheet offers to watch or
 * share it.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import {
  DraggableBottomSheet,
  type DraggableBottomSheetHandle,
} from '@tavreno/common/ui/sheets/DraggableBottomSheet';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { getShortsState } from '../card/shortsState';
import {
  DC_VIDEO_OPTION,
  ShortsRequestInProgressView,
  ShortsRequestSubmittedView,
  ShortsRequestUnavailableView,
} from './shortsAnswers';
import { ShortsLanguagePicker } from './ShortsLanguagePicker';
import { ShortsReadyView } from './ShortsReadyView';
import { ShortsRequestForm } from './ShortsRequestForm';
import type { ShortsRoutes } from './shortsRoutes';
import { useShortsRequest } from './useShortsRequest';

const { MENU_CREATE_SHORTS, VIEW_SHORTS, RAISE_REQUEST_KEYS } = SELLER_CONSTANTS;
/**
 * Any page but this one shows the main content; the picker returns by setting 0.
 */
const LANGUAGES_PAGE = 1;
/** The listing's own page has a bar there. */
const ROOM_FOR_BAR = 56;

/** Asks for a short video of a listing, and shows a finished one to its seller. */
export const ShortsVideoRequestSheet = ({
  route: { params },
}: {
  route: { params: ShortsRoutes['LISTING_SHORTS_SHEET'] };
}) => {
  // Opened from the listing's own page, an inset of 34 becomes a padding of 34 + 56 = 90, which
  // keeps the last button above the bar.
  const { listing, fromDetailScreen = false } = params;
  const { bottom } = useDeviceInsets();
  const sheet = useRef<DraggableBottomSheetHandle>(null);
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  // Called here and not in the form, which is unmounted while the picker is open. The choices
  // would be lost otherwise.
  const request = useShortsRequest(params);
  const [page, setPage] = useState(0);
  const isChoosingLanguage = page === LANGUAGES_PAGE;
  const closeLanguages = (): void => setPage(0);
  // Taken from the listing and not from the request, so it also sets the header's title.
  const isReady = getShortsState(listing) === 'ready';
  // Shared by the three answer views. By default their button closes the sheet.
  const answerProps = { fromOwnerShortsModal: isOwner, onGotItClick: () => sheet.current?.closeModal() };

  // The order matters: a finished video wins over any answer, and the form is left for when
  // nothing else applies. A refusal is compared with undefined, so an empty message counts too.
  // Its own onGotItClick follows the spread and replaces the closing one, so the seller goes back
  // instead of leaving the sheet.
  const renderContent = () => {
    if (isReady) return <ShortsReadyView {...params} />;
    if (request.answer === 'submitted') return <ShortsRequestSubmittedView {...answerProps} />;
    if (request.answer === 'inProgress') return <ShortsRequestInProgressView {...answerProps} />;
    if (request.refusal !== undefined)
      return (
        <ShortsRequestUnavailableView
          {...answerProps}
          errorMsg={request.refusal}
          onGotItClick={request.goBack}
          selectedOption={request.requestAction === RAISE_REQUEST_KEYS.DC_VIDEO ? DC_VIDEO_OPTION : 0}
        />
      );
    return (
      <ShortsRequestForm listing={listing} onAskLanguage={() => setPage(LANGUAGES_PAGE)} request={request} />
    );
  };

  // The picker stands outside the ScrollView because it scrolls its own list under a search box
  // that stays put.
  return (
    <DraggableBottomSheet
      adjustHeightBasedOnKeyboard
      backgroundColor={ROLES.light.card}
      draggerColor={ROLES.light.line}
      ref={sheet}
    >
      <View style={styles.header}>
        {isChoosingLanguage ? (
          <PressArea
            accessibilityLabel="Back"
            hitSlop={8}
            onPress={closeLanguages}
            style={[styles.icon, styles.back]}
            testID="closeLanguages"
          >
            <ArrowLeft color={ROLES.light.text} size={24} />
          </PressArea>
        ) : (
          <KitImage source={COMMON_ICONS.tavrenoShortsPlayButton} style={styles.icon} />
        )}
        <RoleText kind="title">{isReady ? VIEW_SHORTS : MENU_CREATE_SHORTS}</RoleText>
      </View>
      {isChoosingLanguage ? (
        <ShortsLanguagePicker
          languagesData={request.languages}
          selectedLanguage={request.language}
          setChildIndexModal={setPage}
          setSelectedLanguage={request.setLanguage}
        />
      ) : (
        <ScrollView
          contentContainerStyle={{ paddingBottom: bottom + (fromDetailScreen ? ROOM_FOR_BAR : 0) }}
          keyboardShouldPersistTaps="handled"
          style={styles.content}
        >
          {renderContent()}
        </ScrollView>
      )}
    </DraggableBottomSheet>
  );
};

/**
 * The back button has the size of the icon it replaces, so the title doesn't move between pages.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', columnGap: 12, paddingHorizontal: 16 },
  icon: { width: 38, height: 38 },
  back: { alignItems: 'center', justifyContent: 'center' },
  content: { flexGrow: 0, flexShrink: 1 },
});
