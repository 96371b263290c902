export interface AppVersion {
  version: string;
}
