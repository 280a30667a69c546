import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { BUTTONS_TXT } from '@tavreno/common/shared/strings/BUTTONS_TXT';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { DragHandle } from '@tavreno/common/ui/sheets/DragHandle';
import { SheetBackdrop } from '@tavreno/common/ui/sheets/SheetBackdrop';
import { SheetGrip } from '@tavreno/common/ui/sheets/SheetGrip';
import { SheetPanel } from '@tavreno/common/ui/sheets/SheetPanel';
import { SheetWindow } from '@tavreno/common/ui/sheets/SheetWindow';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { getUserPhoneNos } from '../../../shared/selectors/UserSelectors';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { PREMIUM_PLAN_IMAGES } from '../../kit/PREMIUM_PLAN_IMAGES';
import { requestCallback } from '../../premiumPlanActions';

export interface TpCallbackRequestSheetHandle {
  open: () => void;
}

interface TpCallbackRequestSheetProps {
  ref?: Ref<TpCallbackRequestSheetHandle>;
  /** Leads to the plan, once the sheet has gone. */
  openPlan: () => void;
  onClosed: () => void;
}
