/** The build's stamp: "build-", its date and its time. */
export const Version = { build: import.meta.env?.VITE_BUILD ?? 'build-211216011016' };
