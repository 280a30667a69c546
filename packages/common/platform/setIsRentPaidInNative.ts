import { nativeModule } from './nativeModule';

/** Tells the host whether the user has ever paid rent here. An older host doesn't ask. */
export const setIsRentPaidInNative = (isPaid: boolean): void =>
  nativeModule<{ setIsRentPaid?: (isPaid: boolean) => void }>('NewBridgeModule')?.setIsRentPaid?.(isPaid);
