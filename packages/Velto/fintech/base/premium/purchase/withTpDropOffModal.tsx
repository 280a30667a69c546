import X from 'lucide-react-native/icons/x';
import { useEffect, useImperativeHandle, useRef, useState, type ComponentType, type Ref } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { ModalWindow } from '@tavreno/common/ui/sheets/ModalWindow';
import { SheetBackdrop } from '@tavreno/common/ui/sheets/SheetBackdrop';
import { SheetPanel } from '@tavreno/common/ui/sheets/SheetPanel';
import { SheetStage } from '@tavreno/common/ui/sheets/SheetStage';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { EmojiBubble, StyleConstants } from '../kit/EmojiBubble';
import { PREMIUM_PLAN_IMAGES } from '../kit/PREMIUM_PLAN_IMAGES';

export interface DropOffModalHandle {
  openModal: () => void;
  /** What follows the sheet, such as another purchase, begins in `whenGone`. */
  closeModal: (whenGone?: () => void) => void;
}

interface DropOffModalProps {
  ref?: Ref<DropOffModalHandle>;
  onModalOpen?: () => void;
  /** Once the sheet is gone. Whether something follows it: else its reader has left. */
  onCloseModal?: (isFollowed: boolean) => void;
  showSadEmoji?: boolean;
  showClose?: boolean;
  /** Keeps the sheet open, whatever its handle says. */
  isVisible?: boolean;
  /** Stands where the face does. */
  imageSource?: number | null;
  imageStyle?: StyleProp<ImageStyle>;
  allowModalCloseOnBackPress?: boolean;
  closeOnOutsideClick?: boolean;
}

export interface DropOffContentProps extends DropOffModalHandle {
  /** What is told of each close. */
  ref: Ref<{ onModalClose?: () => void }>;
}

/** Puts a content into the sheet that holds back who leaves without paying. */
export const withTpDropOffModal = <Own extends object>(Content: ComponentType<Own & DropOffContentProps>) => {
  const TpDropOffModal = (props: Own & DropOffModalProps) => {
    const {
      ref,
      onModalOpen = EMPTY_STATE.METHOD,
      onCloseModal = EMPTY_STATE.METHOD,
      showSadEmoji = true,
      showClose = true,
      isVisible = false,
      imageSource = null,
      imageStyle,
      allowModalCloseOnBackPress = true,
      closeOnOutsideClick = false,
    } = props;
    const [isOpen, setOpen] = useState(false);
    const content = useRef<{ onModalClose?: () => void }>(null);
    const isFollowed = useRef(false);

    const closed = (): void => {
      setOpen(false);
      onCloseModal(isFollowed.current);
      content.current?.onModalClose?.();
    };
    const sheet = useSheet({
      onClosed: (closer) => {
        // By "isVisible" alone, whose owner knows.
        if (closer !== 'caller') closed();
      },
    });
    const { open, close } = sheet;

    const openModal = (): void => {
      isFollowed.current = false;
      setOpen(true);
      onModalOpen();
    };
    const closeModal = (whenGone?: () => void): void => {
      // Another press while it slides out is a slip.
      if (!sheet.isOpen()) return;
      isFollowed.current = whenGone !== undefined;
      if (isVisible) closed();
      else close('button', whenGone);
    };
    useImperativeHandle(ref, () => ({ openModal, closeModal }));
    const goBack = (): void => {
      if (allowModalCloseOnBackPress) closeModal();
    };

    const isShown = isOpen || isVisible;
    useEffect(() => {
      if (isShown) open();
      else close();
    }, [isShown, open, close]);

    return (
      <ModalWindow onClose={goBack} statusBarTranslucent transparent visible={sheet.phase !== 'closed'}>
        <SheetStage avoidsKeyboard onEscape={goBack}>
          <SheetBackdrop
            onPress={closeOnOutsideClick ? () => closeModal() : undefined}
            sheet={sheet}
            style={styles.backdrop}
          />
          <SheetPanel sheet={sheet} style={{ maxHeight: 0.95 * getHeight() }}>
            <View style={showSadEmoji || imageSource ? styles.underBadge : undefined}>
              <Content {...props} ref={content} closeModal={closeModal} openModal={openModal} />
              {showClose && (
                <PressArea
                  accessibilityLabel="Close"
                  hitSlop={12}
                  onPress={() => closeModal()}
                  style={styles.cross}
                  testID="tpDropOffClose"
                >
                  <X color={COLORS.white} size={14} />
                </PressArea>
              )}
            </View>
            {showSadEmoji && (
              <EmojiBubble containerStyle={styles.badge} imageSource={PREMIUM_PLAN_IMAGES.sadFace} isImage />
            )}
            {imageSource ? (
              <KitImage resizeMode="contain" source={imageSource} style={[styles.badge, imageStyle]} />
            ) : null}
          </SheetPanel>
        </SheetStage>
      </ModalWindow>
    );
  };
  return TpDropOffModal;
};

const BADGE = StyleConstants.emojiSize + 8;

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  underBadge: { flexShrink: 1, marginTop: BADGE / 2 },
  badge: { position: 'absolute', top: 0, alignSelf: 'center' },
  cross: {
    position: 'absolute',
    top: 20,
    right: 20,
    padding: 8,
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
});
