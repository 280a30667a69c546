/** What a list of orders promotes above its first one. Empty for nothing. */
export type HookType = 'CYBER_INS_HOOK' | '';

const hookIf = (isHooked: boolean): HookType => (isHooked ? 'CYBER_INS_HOOK' : '');

/** In the older list, by its filter. */
export const getListHookType = (selectedFilter: number): HookType => hookIf([2, 4].includes(selectedFilter));

/** In the tabs of the payment history. */
export const getListHookTypeForNewMtp = (tab: number): HookType => hookIf([0, 1].includes(tab));
