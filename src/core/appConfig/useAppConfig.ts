import { createContext, use } from 'react';

interface AppConfig {
  /** Nothing is sold and no outside address is opened. */
  freeMode: boolean;
  setFreeMode(value: boolean): void;
  /** The country check; "success" also after a failed one. */
  ipCheckStatus: 'idle' | 'checking' | 'success';
  retryIpCheck(): Promise<void>;
}

export const AppConfigContext = createContext<AppConfig>({
  freeMode: false,
  setFreeMode: () => {},
  ipCheckStatus: 'idle',
  retryIpCheck: async () => {},
});

export const useAppConfig = () => use(AppConfigContext);
