declare module 'virtual:skins' {
  const theme: import('#engine/skin/theme').Theme | null;
  export default theme;
}
