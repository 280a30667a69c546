import { createAction } from '@reduxjs/toolkit';

/** Opens what a link means. */
export const handleOpenURL = createAction<{ url: string }>('HANDLE_OPEN_URL');
