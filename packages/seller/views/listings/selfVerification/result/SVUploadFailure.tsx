/*
 * Explains why the verification didn't pass and offers another try. There are two cases, a mocked
 * location and refused photos, which differ in icon, title and text but share the layout and the
 * button. The caller says which case it is; the back end's words come from the store.
 */
import ImageOff from 'lucide-react-native/icons/image-off';
import MapPinOff from 'lucide-react-native/icons/map-pin-off';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { SVProgressSelectors } from '../selfVerification';
import { getTranslation } from '../svTranslation';
import { SV_TEXTS } from '../SV_TEXTS';
import { SVResultView } from './SVResultView';

export interface SVUploadFailureProps {
  onRetry: () => void;
  /** Of the listing … */
  id: string;
  service: string;
  /** … and of its seller. */
  uuid: string;
  isLocationMocked?: boolean;
}

/** The photos weren’t taken, or the phone says that it is where it isn’t. */
export const SVUploadFailure = ({ onRetry, isLocationMocked = false }: SVUploadFailureProps) => {
  const { message } = useSellerSelector(SVProgressSelectors.getUpload);
  // A mocked location wins even if a refusal is stored too. For a refusal, an empty `message` is
  // filtered out, so the text is then just `REFUSED_TEXT`, without a leading space.
  const [Icon, title, text] = isLocationMocked
    ? [MapPinOff, SV_TEXTS.MOCKED, SV_TEXTS.MOCKED_TEXT]
    : [ImageOff, SV_TEXTS.REFUSED, [message, SV_TEXTS.REFUSED_TEXT].filter(Boolean).join(' ')];
  return (
    <SVResultView Icon={Icon} testID="svUploadFailure" text={text} title={title} tone="danger">
      <View style={styles.button}>
        <PrimaryButton onPress={onRetry} testID="svTryAgain" title={getTranslation('english', 'tryAgain')} />
      </View>
    </SVResultView>
  );
};

const styles = StyleSheet.create({ button: { alignSelf: 'stretch', marginTop: 12 } });
