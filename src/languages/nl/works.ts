/*
 * Provides the Dutch wording for what users save and reuse: lighting effects, images, animations,
 * macros and configurations. The texts follow a work through its life: naming and saving it,
 * listing, renaming or deleting it, and applying it to a device. Many actions come with a success
 * and a failure message, and applying a configuration has a separate message for each of several
 * reasons to refuse. Confirmation texts show keys or macros set by somebody else before they are
 * applied or downloaded. The caller picks the key, and the object only stores the sentences.
 */
import type { Texts } from '../tables'

/**
 * The three texts starting with 包括 or 只包括 tell users what a saved configuration holds: buttons and
 * polling rate without DPI for a mouse, keys and polling rate without lighting or Fn layers for a
 * keyboard, and key functions alone for an Fn layer. They must follow what is really stored. Names
 * run from 1 to 20 characters, so 21 brings up the length message. Refusals ending in "niet
 * toegepast" say that the configuration was not written; don't reuse them where part of it may
 * already be on the device.
 */
const texts: Texts<'works'> = {
  保存静态灯效: 'Effect opslaan',
  保存动态灯效: 'Bewegend effect opslaan',
  灯效名称: 'Naam van het effect',
  新的灯效: 'Nieuw effect',
  保存配置: 'Configuratie opslaan',
  新的配置: 'Configuratie',
  保存Fn配置: 'Fn-configuratie opslaan',
  新的Fn配置: 'Nieuwe Fn-laag',
  保存图片: 'Afbeelding opslaan',
  图片名称: 'Naam van de afbeelding',
  新的图片: 'Nieuwe afbeelding',
  保存动画: 'Animatie opslaan',
  动画名称: 'Naam van de animatie',
  新的动画: 'Nieuwe animatie',
  配置名称: 'Naam van de configuratie',
  '包括按键功能和回报率，不包括DPI。': 'Dit bewaart wat de knoppen doen en de pollingrate, maar niet de DPI.',
  '包括按键设置和回报率，不包括灯光、Fn层和其他设置。':
    'Dit bewaart de instellingen van de toetsen en de pollingrate, maar niet de verlichting, Fn-lagen en andere instellingen.',
  '只包括这个Fn层的按键功能。': 'Dit bewaart alleen wat de toetsen van deze Fn-laag doen.',
  名称不能为空: 'Voer een naam in',
  名称不能超过20个字符: 'Een naam heeft maximaal 20 tekens',
  获取设备ID失败: 'Er is geen toetsenbord om dit voor op te slaan',
  没有帧数据可以保存: 'Er is nog niets om op te slaan',
  生成静态灯效失败: 'De afbeelding ervan kon niet worden gemaakt',
  生成动态灯效失败: 'De bewegende afbeelding ervan kon niet worden gemaakt',
  保存静态灯效成功: 'Het effect is opgeslagen',
  保存动态灯效成功: 'Het bewegende effect is opgeslagen',
  保存静态灯效失败: 'Het effect kon niet worden opgeslagen',
  保存动态灯效失败: 'Het bewegende effect kon niet worden opgeslagen',
  保存成功: 'Opgeslagen',
  '保存成功。社区中仍是旧版本，重新分享后才会更新':
    'Opgeslagen. De community heeft de oude versie tot je opnieuw deelt.',
  保存失败: 'Opslaan is niet gelukt',
  '请先切换到此板载配置，再保存': 'Schakel het toetsenbord eerst over naar dit profiel en sla het dan op',
  '设备上有一个宏的内容未知，请重新设置该宏后再保存':
    'Van een van de macro’s op het apparaat is de inhoud onbekend. Wijs die macro opnieuw aan de toets toe en sla dan op.',
  保存配置成功: 'De configuratie is opgeslagen',
  配置不存在: 'Deze configuratie bestaat niet meer',
  配置已损坏: 'Deze configuratie is beschadigd of gemaakt met een nieuwere versie van dit programma',
  此配置不适用于当前设备: 'Deze configuratie is voor een ander soort apparaat',
  '此键盘没有“{name}”键，此配置未写入':
    'Dit toetsenbord heeft geen toets “{name}”, dus de configuratie is niet toegepast',
  '此键盘的左Shift旁没有“{name}”键，此配置未写入':
    'Dit toetsenbord heeft geen toets “{name}” naast de linker Shift-toets, dus de configuratie is niet toegepast',
  '此键盘无法实现配置中“{name}”键的功能，此配置未写入':
    'Dit toetsenbord kan niet wat voor de toets “{name}” is ingesteld, dus de configuratie is niet toegepast',
  '此鼠标无法实现配置中的所有功能，此配置未写入':
    'Deze muis kan niet alles wat erin is ingesteld, dus de configuratie is niet toegepast',
  此键盘没有对应的Fn层: 'Dit toetsenbord heeft die Fn-laag niet',
  请先连接设备: 'Verbind eerst een apparaat',
  设备尚未读取完成: 'Het apparaat wordt nog uitgelezen. Probeer het zo meteen opnieuw.',
  '板载配置已切换，此配置未写入': 'Er is van profiel gewisseld, dus de configuratie is niet toegepast',
  '已选择其他设备，此配置未写入': 'Er is een ander apparaat gekozen, dus de configuratie is niet toegepast',

  // Lists of works
  写入: 'Toepassen',
  写入当前使用的板载或Fn层: 'Toepassen op het profiel of de Fn-laag in gebruik',
  正在写入: 'Wordt toegepast…',
  删除: 'Verwij\u00ADderen',
  操作: 'Meer',
  download: 'Downloaden',
  share: 'Delen',
  report: 'Melden',
  rename: 'Naam wijzigen',
  edit: 'Bewerken',
  重命名成功: 'De naam is gewijzigd',
  重命名失败: 'De naam kon niet worden gewijzigd',
  删除当前作品成功: 'Verwijderd',
  删除当前作品失败: 'Verwijderen is niet gelukt',
  '要删除“{name}”吗？': '“{name}” verwijderen?',
  删除后无法恢复: 'Dit kun je niet ongedaan maken.',
  数据表格加载失败: 'De lijst kon niet worden geladen',
  '数据源可能存在问题或格式不正确，请检查数据格式是否符合要求':
    'Het programma of de server met de lijst reageert niet of stuurt onleesbare gegevens.',
  重新加载数据: 'Opnieuw laden',
  还没有保存的灯效:
    'Er is nog geen effect opgeslagen voor dit toetsenbord. Teken er een op het tabblad “Tekenen” en sla het op in je creaties.',
  预览: 'Voorbeeld',
  预览失败: 'Dit effect is beschadigd en kan niet worden getoond',
  他人设置的按键: 'Toetsen die iemand anders heeft ingesteld',
  核对他人的按键:
    'Met deze configuratie drukken deze toetsen vanzelf alles in wat hier staat. Pas die alleen toe als je dat wilt.',
  他人的宏: 'Macro van iemand anders',
  核对他人的宏: 'Deze macro drukt vanzelf alles in wat hier staat. Download hem alleen als je dat wilt.',
  还没有保存的配置:
    'Er is nog niets opgeslagen. Wil je bewaren wat de toetsen doen, open dan op de pagina “Toetsenbord” de lijst met profielen, klik naast een profiel op “···” en kies “Opslaan als configuratie”.',
  还没有保存的鼠标配置:
    'Er is nog niets opgeslagen. Wil je bewaren wat de knoppen doen, open dan op de pagina “Muisknoppen” de lijst met profielen, klik naast een profiel op “···” en kies “Opslaan als configuratie”.',

  作品已损坏: 'Deze creatie is beschadigd',
  找不到对应的屏幕图片: 'Deze creatie bestaat niet meer',
  加载失败: 'Laden is niet gelukt',
  请在灯光编辑页编辑后保存: 'Pas het effect aan en sla het op',
  请在画布编辑后保存: 'Pas de afbeelding aan en sla die op',
}

/**
 * Some keys here are English words such as share and rename, unlike the Chinese ones around them.
 * They are lookup names too, so translating them would break the lookup; only the values are
 * Dutch.
 */
export default texts
