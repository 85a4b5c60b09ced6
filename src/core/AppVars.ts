/** The launch parameters. Every room adds the fields that it reads. */
export interface LaunchParams {
  /** The account's server, the account and the digest of its password, known once the login has been through. */
  srvid?: number;
  user?: string;
  pwd?: string;
  /** The game server knows a request again by its number, and doesn't do it twice. The web back end says so. */
  knowsRepeats?: boolean | number;
  /** The native shell's account kit is there. */
  hasSDK?: boolean;
}

declare global {
  /** Seeded by the host page, and replaced as a whole by the native shell: read it anew each time. */
  var AppVars: LaunchParams;
}
