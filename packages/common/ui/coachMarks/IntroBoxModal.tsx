/*
 * Draws a text box with a needle beside a measured control, in a transparent modal window.
 * `getContextMenuConfig` turns the control's measures and the box's width into a place for the box
 * and a place and side for its needle; the first goes on the wrapping view, the others on to
 * `NeedleBox`. No state is kept here: the caller decides through `visible`, and has to hide the
 * box itself when a tap or a back press is reported.
 */
import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '../../shared/constants/EMPTY_STATE';
import { PressTarget } from '../buttons/PressTarget';
import { ModalWindow } from '../sheets/ModalWindow';
import { NeedleBox, type NeedleBoxLook } from './NeedleBox';
import { getContextMenuConfig, mh, mw, type Layout } from './needleBoxGeometry';

interface IntroBoxModalProps extends NeedleBoxLook {
  /** The control to explain, as measured in the window. */
  layout?: Partial<Layout>;
  visible?: boolean;
  onOutsideClick?: () => void;
  onBackPress?: () => void;
  title: string;
  description: string;
  width?: number;
}

/** Explains a control, over everything else. A tap anywhere is a tap outside. */
export const IntroBoxModal = ({
  layout = EMPTY_STATE.OBJECT,
  visible = false,
  onOutsideClick = EMPTY_STATE.METHOD,
  onBackPress = EMPTY_STATE.METHOD,
  title,
  description,
  width = mw,
  ...look
}: IntroBoxModalProps) => {
  // What the geometry leaves out falls back to the window's top left corner, with the needle on
  // the left.
  const {
    left = 0,
    top = 0,
    needleX = 0,
    needleY = 0,
    position = 'left',
  } = getContextMenuConfig(layout, width);
  return (
    <ModalWindow onClose={onBackPress} transparent visible={visible}>
      <PressTarget onPress={onOutsideClick} style={StyleSheet.absoluteFill}>
        <View style={[styles.box, { left, top }]}>
          <NeedleBox
            {...look}
            description={description}
            height={mh}
            needleX={needleX}
            needleY={needleY}
            position={position}
            title={title}
            width={width}
          />
        </View>
      </PressTarget>
    </ModalWindow>
  );
};

const styles = StyleSheet.create({ box: { position: 'absolute' } });
