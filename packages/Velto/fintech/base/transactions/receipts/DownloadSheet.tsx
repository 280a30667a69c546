/*
 * Lists the documents that a payment offers and fetches the one pressed. A button's key picks one
 * of three ways: the payment proof is turned into a picture on the device and shared, the rent
 * receipt first needs the address modal, and the rest go through a fetch action that is given a
 * way to open an address. For the proof, a receipt card is kept mounted out of sight, and a ref to
 * its drawing is what the picture is made from.
 */
import FileText from 'lucide-react-native/icons/file-text';
import Share2 from 'lucide-react-native/icons/share-2';
import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type Svg from 'react-native-svg';
import { useDispatch } from 'react-redux';
import { sharePicture } from '@tavreno/common/platform/sharePicture';
import { API_ERROR_MSG } from '@tavreno/common/shared/strings/outcomeStrings';
import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { hideModal } from '../../payrent/modal/showPocModal';
import { MTPActions } from '../MTPActions';
import { MTPStrings } from '../MTPStrings';
import type { DocumentButton } from '../paymentDocuments';
import type { TransactionRecord } from '../transactionRecord';
import { RECEIPT_CARD, ShareableReceiptCard } from './ShareableReceiptCard';

interface DownloadSheetProps {
  data: TransactionRecord;
  downloadButtons: readonly DocumentButton[];
}

/** Sharp on any phone. */
const SCALE = 3;
/**
 * The picture is asked for at three times the card's size in both directions, which keeps its
 * proportions: a card of 300 by 400 would give 900 by 1200.
 */
const SIZE = { width: SCALE * RECEIPT_CARD.width, height: SCALE * RECEIPT_CARD.height };

/** The papers of a payment. */
export const DownloadSheet = ({ data, downloadButtons }: DownloadSheetProps) => {
  const dispatch = useDispatch();
  const { bottom } = useDeviceInsets();
  const { text, line } = useRoles();
  // Points at the hidden card below. That card has to stay mounted while the sheet is open, or
  // there is nothing to make a picture from.
  const proof = useRef<Svg>(null);
  // Covers the time from the press until sharing has ended, well or badly. Meanwhile the proof's
  // row is disabled and shows a spinner, while the other rows still work.
  const [isSharing, setSharing] = useState(false);

  const shareProof = (): void => {
    setSharing(true);
    // The picture arrives in a callback, so sharing starts there. A failed share shows a toast,
    // and finally frees the row in both cases.
    proof.current?.toDataURL((picture) => {
      sharePicture(MTPStrings.SHARE_PAYMENT_PROOF, picture)
        .catch(() => dispatch(showNewToast(API_ERROR_MSG.COMMON_ERROR)))
        .finally(() => setSharing(false));
    }, SIZE);
  };

  const get = ({ key, docTypeEnum, url }: DocumentButton): void => {
    // The address modal is opened from hideModal's callback, so this sheet is dismissed before the
    // next one comes up.
    if (key === 'SHARE_PAYMENT_PROOF') shareProof();
    else if (key === 'HRA_CLAIMING_RECEIPT') hideModal(() => dispatch(MTPActions.openAddressDetailsModal()));
    else {
      // Passed into the action, which supplies the address; the sheet itself doesn't wait for it.
      const open = (address: string): void => void openInBrowser(address);
      dispatch(MTPActions.fetchMtpReceipt(data.order.id, docTypeEnum, url, open));
    }
  };

  return (
    <View style={[styles.sheet, { paddingBottom: 16 + bottom }]} testID="downloadSheet">
      <RoleText kind="heading">{MTPStrings.CHOOSE_OPTION_TO_DOWNLOAD}</RoleText>
      {downloadButtons.map((button) => {
        const isProof = button.key === 'SHARE_PAYMENT_PROOF';
        const Icon = isProof ? Share2 : FileText;
        return (
          <PressArea
            key={button.key}
            debounceTime={500}
            disabled={isProof && isSharing}
            onPress={() => get(button)}
            style={[styles.row, { borderBottomColor: line }]}
            testID={button.key}
          >
            <Icon color={text} size={20} />
            <RoleText style={styles.title}>{button.title}</RoleText>
            {isProof && isSharing && <ActivityIndicator color={text} />}
          </PressArea>
        );
      })}
      <View accessibilityElementsHidden importantForAccessibility="no-hide-descendants" style={styles.away}>
        <View style={styles.offScreen}>
          <ShareableReceiptCard ref={proof} data={data} />
        </View>
      </View>
    </View>
  );
};

/**
 * The receipt card is shifted left and up by its own width and height inside a clipped box of 1 by
 * 1. It is thus laid out at full size for the picture but falls outside the visible area. Hiding
 * it by not rendering it would leave the ref empty.
 */
const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 56, borderBottomWidth: 1 },
  title: { flex: 1 },
  // Drawn in full, and seen by nobody.
  away: { position: 'absolute', top: 0, left: 0, width: 1, height: 1, overflow: 'hidden' },
  offScreen: { position: 'absolute', left: -RECEIPT_CARD.width, top: -RECEIPT_CARD.height },
});
