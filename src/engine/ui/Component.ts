import type { DisplayObject } from '../display/DisplayObject.ts';
import { Ev } from '../display/events.ts';
import { Group } from '../display/Group.ts';
import type { Stage } from '../display/Stage.ts';
import { getSkin } from '../skin/theme.ts';
import { WornSkin } from '../skin/WornSkin.ts';

/**
 * A group that wears a skin. Its life:
 *
 * 1. `skinName` is set, as a rule in the constructor: the named parts are members at once, `skinApplied` runs, then
 *    the listeners of `Ev.SKIN`.
 * 2. At the first add to the stage, before anybody hears of it, `childrenCreated` runs, then the listeners of
 *    `Ev.CREATED`: inner components first.
 * 3. At every add `Ev.ADDED`, at every leaving `Ev.REMOVED`, owners first.
 *
 * Its whole box takes touches unless `touchEnabled` says no.
 */
export class Component extends Group {
  private worn: WornSkin | null = null;
  private _skinName = '';
  private _currentState = '';
  private _created = false;

  get skinName(): string {
    return this._skinName;
  }
  /** Another skin brings new parts; an empty name takes them all away. */
  set skinName(value: string) {
    if (this._skinName === value) return;
    const skin = value ? getSkin(value) : null;
    this.worn?.remove();
    this._skinName = value;
    this.worn = skin && new WornSkin(this, skin);
    this.invalidateState();
    this.skinApplied();
    this.emit(Ev.SKIN);
  }

  /**
   * A part that some skins have. Base classes ask for theirs in this way: if they declared members, a subclass could not
   * take the types of all its parts from its skin.
   */
  part<T extends DisplayObject = DisplayObject>(name: string): T | undefined {
    return (this as unknown as Record<string, T | undefined>)[name];
  }

  /** Whether the children have been created. */
  get created(): boolean {
    return this._created;
  }

  // ---- states

  /** The state that shows. Setting it overrules what the component finds itself, until it is set to nothing. */
  get currentState(): string {
    return this.worn?.state ?? this.wishedState;
  }
  set currentState(value: string) {
    this._currentState = value;
    this.invalidateState();
  }

  hasState(name: string): boolean {
    return this.worn?.hasState(name) ?? false;
  }

  /** Overridden: the state that follows from the component's own fields. A skin without it shows its first one. */
  getCurrentState(): string {
    return '';
  }

  /** Evaluates the state again: something that `getCurrentState` looks at has changed. */
  invalidateState(): void {
    this.worn?.setState(this.wishedState);
  }

  private get wishedState(): string {
    return this._currentState || this.getCurrentState();
  }

  /** Tells the skin that a member has another value: what is bound to it shows that. */
  updateBindings(member: string): void {
    this.worn?.refresh(member);
  }

  // ---- hooks

  /** The skin's parts exist, for the first time or anew. */
  protected skinApplied(): void {}

  /** The component is on the stage for the first time, with all its parts. */
  protected childrenCreated(): void {}

  protected override touchedByDefault(): boolean {
    return true;
  }

  override changeStage(stage: Stage | null): void {
    super.changeStage(stage);
    if (!this.stage || this._created) return;
    this._created = true;
    this.childrenCreated();
    this.emit(Ev.CREATED);
  }
}
