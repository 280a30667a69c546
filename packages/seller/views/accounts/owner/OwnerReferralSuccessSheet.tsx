/*
 * Fills a draggable bottom sheet with the words the back end sends once a recommendation has gone
 * through. Each field it needs passes through textOf before it is drawn, and whether the sheet is
 * open can be steered from outside. The button shuts the sheet through its ref, while the link to
 * the terms leaves for the browser.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { TncLinkText } from '@tavreno/common/ui/sections/TncLinkText';
import {
  DraggableBottomSheet,
  type DraggableBottomSheetHandle,
} from '@tavreno/common/ui/sheets/DraggableBottomSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface OwnerReferralSuccessSheetProps {
  /** As the back end words it. */
  successScreen: AnswerFields;
  /** Both for one that isn't all of a route. */
  isModalOpen?: boolean;
  /**
   * Goes on to the sheet with isModalOpen in the rest props; the button does not call it itself.
   */
  onModalClose?: () => void;
}

/** An owner has recommended the app to somebody. */
export const OwnerReferralSuccessSheet = ({ successScreen, ...opened }: OwnerReferralSuccessSheetProps) => {
  // Gives the button its closeModal. While no sheet is mounted the ref is null, and a press does
  // nothing.
  const sheet = useRef<DraggableBottomSheetHandle>(null);
  // Values and names are matched by position, so both lists must keep the same order. An empty
  // imageUrl leaves the picture out, and an empty cta becomes 'Ok, got it'.
  const [imageUrl, title, subTitle, cta, tncUrl] = ['imageUrl', 'title', 'subTitle', 'cta', 'tncUrl'].map(
    (name) => textOf(successScreen[name]),
  );
  return (
    <DraggableBottomSheet
      {...opened}
      ref={sheet}
      backgroundColor={ROLES.light.card}
      draggerColor={ROLES.light.line}
      useBottomInset
    >
      <View style={styles.content} testID="referralSuccess">
        {imageUrl !== '' && <KitImage resizeMode="contain" source={imageUrl} style={styles.image} />}
        <RoleText kind="heading" style={styles.title}>
          {title}
        </RoleText>
        <RoleText style={styles.text} tone="quiet">
          {subTitle}
        </RoleText>
        <PrimaryButton
          onPress={() => sheet.current?.closeModal()}
          style={styles.button}
          testID="referralDone"
          title={cta || 'Ok, got it'}
        />
        <TncLinkText
          openLink={({ url }) => {
            // A link without a url opens nothing. Nothing here waits for the browser, so the
            // promise is dropped.
            if (url) void openInBrowser(url);
          }}
          url={tncUrl}
        />
      </View>
    </DraggableBottomSheet>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', rowGap: 8, paddingHorizontal: 24, paddingBottom: 24 },
  image: { width: 40, height: 40 },
  title: { fontSize: 18, lineHeight: 20, textAlign: 'center' },
  text: { lineHeight: 16, textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 12 },
});
