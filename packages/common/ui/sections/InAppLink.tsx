import type { StyleProp, TextStyle } from 'react-native';
import { EMPTY_STATE } from '../../shared/constants/EMPTY_STATE';
import { PressArea } from '../buttons/PressArea';
import { BaseText } from '../text/BaseText';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';

/** A page to open inside the app, and how. Each bundle opens it on a route or a sheet of its own. */
export interface InAppPage {
  url: string;
  title?: string;
  useBottomSheet?: boolean;
  onCloseWebView?: () => void;
  statusbarColor?: string;
  headerColor?: string;
  closeIconColor?: string;
  fromPoc?: boolean;
  fromPostCRF?: boolean;
}

export interface InAppLinkProps extends InAppPage {
  label: string;
  color?: string;
  size?: number;
  letterSpacing?: number;
  /** Wins over the properties above. */
  style?: StyleProp<TextStyle>;
  beforeLinkOpen?: () => void;
  openLink: (page: InAppPage) => void;
}

/** A text that opens a web page inside the app. */
export const InAppLink = ({
  label,
  color,
  size,
  letterSpacing,
  style,
  beforeLinkOpen = EMPTY_STATE.METHOD,
  openLink,
  ...page
}: InAppLinkProps) => (
  <PressArea
    hitSlop={16}
    onPress={() => {
      beforeLinkOpen();
      openLink(page);
    }}
    role="link"
  >
    <BaseText look={{ color: color || VELTO_COLORS.purple, fontSize: size, letterSpacing }} style={style}>
      {label}
    </BaseText>
  </PressArea>
);
