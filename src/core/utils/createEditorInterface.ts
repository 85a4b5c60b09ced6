/** The resource paths for an editor of effects and avatars. */
export function createEditorInterface() {
  return {
    pathSkillConf: 'effect/skill/',
    pathSkillEffect: 'effect/skilleff/',
    pathHuman: 'avatar/human/',
    pathWeapon: 'avatar/weapon/',
    avatarNamePattern: '{N}/{A}_{D}',
  };
}
