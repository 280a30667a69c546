/*
 * Puts one sentence together from three texts, the middle one nested so that it can have its own
 * font and tone; both layouts end with it.
 */
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { BLOCKER_TEXTS } from './BLOCKER_TEXTS';

const { AFTER_UPGRADING, FASTER, OWNER_SOLD } = BLOCKER_TEXTS;

export const OwnersSoldClaim = () => (
  <RoleText kind="note" style={{ textAlign: 'center' }} tone="quiet">
    {`${OWNER_SOLD} `}
    <RoleText kind="note" style={{ fontFamily: FONTS.appFontMedium }} tone="success">
      {FASTER}
    </RoleText>
    {` ${AFTER_UPGRADING}`}
  </RoleText>
);
