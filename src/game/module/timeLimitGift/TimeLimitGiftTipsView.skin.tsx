/*
 * Lays out the gift window in two layers: a garden that catches touches, and above it a stage of
 * 720 x 1280 with a clock on the moon, the coach with its gifts, the price and the buttons. Later
 * parts cover earlier ones, so the plate hides the hands behind the title and the remaining time.
 * The coach's group has its anchor on its own position, 360 and 840, so it lies unshifted but
 * scales about that point. The pumpkin shares its place and starts hidden. The close button stands
 * outside the stage and keeps to the screen's corner.
 */
import { FULL, role, skin } from '#engine/skin';
import { Btn, RoundBtn } from '#skins/buttons';
import { Wall } from '#skins/rooms';

/**
 * Folder of the window's pictures; it ends with a slash because the names are joined straight to
 * it. The anchors below fit the sizes given to the hands: 112 - 96 and 152 - 136 both leave 16
 * below the pivot, and 16 is half their width, so both turn about the same point of the moon. A
 * hand of another size needs another anchor.
 */
const A = 'assets/ui/places/coach/';
/** The middle of the moon. */
const MOON = { x: 360, y: 262 };

/** The coach's window shows its places smaller than they are. */
const WINDOW = 0.893;

/** Moon, coach and button, 720 x 1280, stand in the middle of taller screens, and the garden with them. */
skin(
  'TimeLimitGiftTipsViewSkin',
  <skin>
    <group id="backdrop" touchEnabled>
      <Wall source={`${A}garden.jpg`} />
    </group>
    <group id="content" {...FULL}>
      <group id="grpShowAction" width={720} height={1280} horizontalCenter={0} verticalCenter={0}>
        <image source={`${A}moon.png`} left={30} top={MOON.y - 330} />
        <group id="grpHands" {...FULL}>
          <image id="imgHour" source={`${A}hour.png`} width={32} height={112} anchorX={16} anchorY={96} {...MOON} />
          <image
            id="imgMinute"
            source={`${A}minute.png`}
            width={32}
            height={152}
            anchorX={16}
            anchorY={136}
            {...MOON}
          />
          {/* They go on behind the words. */}
          <rect fill="#FBF9E6" alpha={0.94} radius={44} left={249} width={222} top={MOON.y + 22} height={126} />
        </group>
        <image id="imgTitle" width={260} height={60} horizontalCenter={0} top={MOON.y + 22} />
        <group
          id="grpTime"
          horizontalCenter={0}
          top={MOON.y + 84}
          layout={{ type: 'horizontal', gap: 6, verticalAlign: 'middle' }}
        >
          <image source="kit_json.glyph_clock" width={26} height={26} />
          <label size={24} textColor={role.textLong} text="剩余" />
          <label id="labTime" size={26} bold textColor="#B3202F" />
        </group>
        <label id="labDes" size={20} textColor={role.textLong} x={180} width={360} textAlign="center" />

        <group id="grpCoach" x={0} y={0} width={720} height={1280}>
          <image
            id="imgPumpkin"
            source={`${A}pumpkin.png`}
            width={310}
            height={280}
            left={205}
            top={700}
            visible={false}
          />
          <group id="grpGift" width={720} height={1280} x={360} y={840} anchorX={360} anchorY={840}>
            <image source={`${A}coach.png`} width={612} height={630} left={54} top={366} />
            <group width={354} height={233} scaleX={WINDOW} scaleY={WINDOW} x={202} y={590}>
              <list
                id="list"
                itemRenderer="SlotPassCheck"
                horizontalCenter={0}
                verticalCenter={0}
                layout={{
                  type: 'tile',
                  requestedColumnCount: 3,
                  horizontalGap: 9,
                  verticalGap: 9,
                }}
              />
            </group>
          </group>
        </group>

        <group horizontalCenter={0} top={1018} height={34}>
          <label id="labMoney" size={24} textColor={role.textLong} left={0} right={0} top={0} />
          <rect id="lineMoney" fill={role.textLong} left={-4} right={-4} top={16} height={2} />
        </group>
        <Btn id="btnBuy" kind="primary" size="l" left={150} top={1062} width={420} height={96} />
        <label id="labExp" size={22} textColor={role.text} horizontalCenter={0} top={1176} />
        <RoundBtn id="btnLeft" glyph="back" left={10} top={632} />
        <RoundBtn id="btnRight" glyph="next" right={10} top={632} />
      </group>
      <button id="btnClose" skinName="CloseBtnSkin" right={12} top={16} />
    </group>
  </skin>,
);
