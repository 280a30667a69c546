export interface ChatAttachment {
  id: string;
  type: string | null;
}

export interface ChatMessage {
  id: string;
  dialogId: string;
  senderId: string;
  body?: string;
  /** In milliseconds. */
  dateSent: number;
  attachments?: readonly ChatAttachment[];
  /** Stickers say here which they are. */
  properties?: Readonly<Record<string, string>>;
  /** Whom it has reached, and who has read it: always its sender too. */
  deliveredIds: readonly string[];
  readIds: readonly string[];
}

export interface ChatUser {
  id?: string;
  userId?: string;
  login: string;
  fullName?: string;
  customData?: string;
}

export interface ChatSession {
  token: string;
  userId: string;
}

export interface ChatSettings {
  appId: string;
  authKey: string;
  authSecret: string;
  accountKey: string;
  apiEndpoint: string;
  chatEndpoint: string;
}

/** What the host's chat SDK does. It serves one person at a time. Every call rejects with an error whose text says why. */
export interface ChatSdkModule {
  init(settings: ChatSettings): Promise<void>;
  getUsers(filter: { field: 'login'; type: 'string'; operator: 'eq'; value: string }): Promise<{
    users: readonly ChatUser[];
  }>;
  /** Nothing when there is none. It outlives the app. */
  getSession(): Promise<ChatSession | null>;
  startSessionWithToken(token: string): Promise<ChatSession>;
  logout(): Promise<void>;
  connect(login: { userId: string; password: string }): Promise<void>;
  disconnect(): Promise<void>;
  sendMessage(message: {
    dialogId: string;
    body: string;
    attachments: readonly ChatAttachment[];
    saveToHistory: true;
    properties?: Readonly<Record<string, string>>;
  }): Promise<void>;
  getDialogMessages(query: {
    dialogId: string;
    sort: { ascending: boolean; field: 'dateSent' };
    markAsRead: boolean;
    limit: number;
    skip: number;
  }): Promise<{ messages: readonly ChatMessage[]; limit: number }>;
  joinDialog(dialog: { dialogId: string }): Promise<void>;
  markMessageRead(read: { message: Pick<ChatMessage, 'id' | 'dialogId' | 'senderId'> }): Promise<void>;
  upload(file: { url: string; public: boolean }): Promise<{ uid: string; contentType: string }>;
  /** Where a private file can be seen, for a while. */
  getPrivateUrl(file: { uid: string }): Promise<string>;
}

export type ChatListener = (message: ChatMessage) => void;
